import { listed } from '../../../core/format';
import type { ChartArtist } from '../../../core/record/chart';
import { state } from '../../../core/state';
import { fesLineup } from '../bill';
import { fesDecisionWeek, nextWeekOf } from '../calendar';
import type { Festival } from '../catalogue.data';
import { fesEntry, isBooked } from '../record';
import { factsOf, fesFile, oneOf } from './file-article';

/** Articles about a festival in general, with or without the player. */

export function fesNewsOpen(festival: Festival, odds: number): void {
  const { name, short, city, venue, blurb } = festival;
  const { year, edition, dates, isFirst, gates } = factsOf(festival);
  const decision = nextWeekOf(fesDecisionWeek(festival));
  const weeks = gates - decision === 3 ? 'three weeks' : 'four weeks';
  fesFile(festival, {
    kind: 'open',
    headline: oneOf(
      festival,
      `${name} Opens ${year} Applications`,
      `Submissions Live for ${name} ${year}`,
      `${name} Calls for ${year} Lineup`,
      `Want to Play ${name}? Now Is the Time to Ask`,
      `${short} Is Looking for Its ${year} Acts`,
      `The Forms for ${name} ${year} Are Online`,
      `Who Will Play ${name} ${year}? The Search Begins`,
      `${short} Opens the Door to New Names`,
      `An Empty Poster: ${name} Starts Booking ${year}`,
      `${city} Wants Your Set: ${short} Takes Applications`,
    ),
    standfirst: `Applications open · ${city} · ${dates}`,
    blocks: [
      {
        p: isFirst
          ? `${name} is taking submissions for ${year}. It is the 1st edition: ${venue} in ${city} has never seen one.`
          : oneOf(
              festival,
              `The booking window for ${name} ${year} is open. The festival returns to ${venue} in ${city} for its ${edition} edition.`,
              `${name} is taking submissions for ${year}. Its ${edition} edition goes back to where it belongs: ${venue}, ${city}.`,
              `It is that time of the year. ${name} wants to hear from you: the ${edition} edition, at ${venue} in ${city}, is looking for its acts.`,
              `Applications for ${name} ${year} are open. This is the ${edition} edition, and ${venue} in ${city} is booked already.`,
              `${short} needs a bill. Its ${edition} edition returns to ${venue} in ${city}, and every slot is free today.`,
              `The forms are online: ${name} is choosing the acts for ${year}, its ${edition} edition at ${venue} in ${city}.`,
              `Got a set worth showing ${city}? ${name} has opened applications for its ${edition} edition at ${venue}.`,
              `Managers, clear your inbox. ${short} has opened the window for ${year}, the ${edition} edition at ${venue} in ${city}.`,
              `Bookers at ${name} are listening again. The ${edition} edition is back at ${venue} in ${city}.`,
              `${city} starts to plan its big week: ${name} ${year} takes applications for the ${edition} edition at ${venue}.`,
            ),
      },
      { p: blurb },
      { h: 'When is the bill confirmed?' },
      {
        p: oneOf(
          festival,
          `Organizers confirm the lineup in week ${decision}, ${weeks} before gates open. Nothing is announced before then.`,
          `Not before week ${decision}. That is ${weeks} before the gates open, and until then organizers name no one.`,
          `Organizers settle it in week ${decision}, with ${weeks} to go. Any poster you see before that is a fake.`,
          `The answer comes in week ${decision}, ${weeks} before the first act goes on. Refreshing your inbox won’t help.`,
          `In week ${decision}. That leaves ${weeks} for travel, rehearsals and panic.`,
          `Week ${decision} is the one to mark: that is when the lineup is confirmed, ${weeks} ahead of the festival.`,
          `The bookers meet in week ${decision}, ${weeks} before the festival, and they don’t take calls until then.`,
          `In week ${decision}, ${weeks} before the gates open. Everyone who applied will hear on the same day.`,
          `The bill is confirmed in week ${decision}. Until then, the only thing on the poster is the date.`,
          `In week ${decision}, ${weeks} ahead of the festival. Organizers keep every name to themselves until that day.`,
        ),
      },
      {
        p: ratingOf(festival, odds),
      },
    ],
  });
}

function ratingOf(festival: Festival, odds: number): string {
  const whose = state.name ? `${state.name}’s` : 'your';
  const rating = odds >= 70 ? 'strong' : odds >= 45 ? 'competitive' : odds >= 25 ? 'a long shot' : 'unlikely';
  return oneOf(
    festival,
    `On current standing, ${whose} application would be rated ${rating}.`,
    `Bookers we asked about ${whose} application rate it ${rating}, as things stand.`,
    `And ${whose} application? As of this week: ${rating}.`,
    `If ${whose} application went in today, bookers would call it ${rating}.`,
    `One booker, asked about ${whose} chances, used the word “${rating}”.`,
    `We ran ${whose} numbers past someone who books festivals. The verdict: ${rating}.`,
    `The odds on ${whose} application this week: ${rating}.`,
    `Where does that leave ${whose} application? With things as they are, ${rating}.`,
    `${whose === 'your' ? 'Your' : whose} application would be ${rating}, going by this week’s figures.`,
    `Word among bookers is that ${whose} application would be ${rating}.`,
  );
}

export function fesNewsLineup(festival: Festival): void {
  const { name, short, venue, city } = festival;
  const facts = factsOf(festival);
  const { topAct, plain, year, since, edition, dates, gates, when, crowd, headliners, mainStage } = facts;
  if (!topAct) return;
  fesFile(festival, {
    kind: 'lineup',
    headline: oneOf(
      festival,
      `${name} ${year} Lineup Revealed`,
      `${topAct} to Headline ${name} ${year}`,
      `Here Is Who Is Playing ${name} ${year}`,
      `${name} Shows Its ${year} Poster`,
      `With ${topAct} on Top: The ${year} ${plain} Bill`,
      `${short} Names Its ${year} Acts`,
      `From ${topAct} to the Smallest Print: ${name} ${year}`,
      `The Wait Is Over: ${short} Has a Lineup`,
      `Every Name on the ${year} ${plain} Poster`,
      `The Headliners of ${name} ${year} Are Set`,
    ),
    standfirst: `Lineup confirmed · ${venue}, ${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${name} has confirmed the bill for its ${edition} edition, which takes place ${when} at ${venue} in ${city}.`,
          `The poster is out. ${name} has named the acts for its ${edition} edition, ${when} at ${venue} in ${city}.`,
          `No more rumors. ${name} has confirmed who is coming to ${venue} in ${city} for the ${edition} edition ${when}.`,
          `After weeks of guessing, the ${edition} edition of ${name} has a bill. It takes place ${when} at ${venue} in ${city}.`,
          `${name} has done its homework: here is who plays ${venue} in ${city} ${when}, at the ${edition} edition.`,
          `Zoom in, then argue. The lineup for the ${edition} edition of ${name} is here, and ${city} has until the festival ${when} to learn the words.`,
          `It’s official: the ${edition} edition of ${name} has its names. They play ${venue} in ${city} ${when}.`,
          `${city} knows who is coming. ${name} has published the lineup for its ${edition} edition, ${when} at ${venue}.`,
          `The wait is over for everyone who bought a ticket blind. ${name} has announced its ${edition} edition, ${when} at ${venue} in ${city}.`,
          `The names are up for the ${edition} edition of ${name}. The place is ${venue} in ${city}, and the festival is ${when}.`,
        ),
      },
      { h: 'Who is performing?' },
      {
        p: `Headline duties fall to ${listed(headliners)}.${mainStage.length > 0 ? ` ${listed(mainStage)} fill out the main stage.` : ''}`,
      },
      { h: 'How big is it?' },
      { p: `${venue} holds around ${crowd}. ${remarkOn(festival, year - since)}` },
      {
        p: oneOf(
          festival,
          `Gates open in week ${gates}.`,
          `The first act goes on in week ${gates}.`,
          `It all begins in week ${gates}.`,
          `The countdown runs until week ${gates}.`,
          `Week ${gates} is the one to take off work.`,
          `Boots on in week ${gates}.`,
          `The tents go up in week ${gates}.`,
          `That leaves until week ${gates} to find a ride there.`,
          `Everyone meets again in week ${gates}.`,
          `See you at the gates in week ${gates}.`,
        ),
      },
    ],
  });
}

function remarkOn(festival: Festival, age: number): string {
  if (festival.cap >= 100_000) {
    return oneOf(
      festival,
      'That is one of the largest capacities on the circuit.',
      'Few sites on the circuit hold more.',
      'You could lose a small town in there.',
      'Bring good shoes, and agree on a meeting point.',
    );
  }
  if (festival.cap <= 10_000) {
    return oneOf(
      festival,
      'It is a small site, and that is the point.',
      'You will see the singer’s shoes from anywhere.',
      'Tickets like these are usually gone before lunch.',
    );
  }
  if (age < 4) {
    return oneOf(
      festival,
      'Whether it fills is the question of the summer.',
      'It has yet to sell out, and this could be the year.',
      'The festival is still young, and so is most of the crowd.',
    );
  }
  return oneOf(
    festival,
    'The site has run at capacity for several years.',
    'It has been full for several years running.',
    'For several years now, not a ticket was left at the gate.',
    'Several years in a row, that was not enough for everyone who wanted to come.',
    'Don’t count on a spare ticket at the gate.',
    'It sold out last year, and the year before that.',
    'Half of last year’s crowd has booked the same campsite again.',
  );
}

export function fesNewsBooked(festival: Festival, artist: ChartArtist | undefined): void {
  if (!artist) return;
  const { name, short, city, venue } = festival;
  const { headliners, plain, year, dates, when, cap, crowd, stay } = factsOf(festival);
  fesFile(festival, {
    kind: 'booked',
    who: artist.name,
    tone: artist.tier === 'superstar' ? 'tabloid' : 'trade',
    headline: oneOf(
      festival,
      `${artist.name} Added to ${name} ${year}`,
      `${short} Confirms ${artist.name}`,
      `${artist.name} [Joins|Join] the ${plain} Bill`,
      `${artist.name} to Play ${name} ${year}`,
      `${short} Lands ${artist.name}`,
      `It’s ${artist.name} for ${short} ${year}`,
      `${city} Gets ${artist.name}: One More Name for ${short}`,
      `${name} Books ${artist.name}`,
      `${artist.name} and ${short} Have a Date`,
      `Save the ${stay}: ${artist.name} at ${name} ${year}`,
    ),
    standfirst: `${city} · ${dates}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${artist.name} [has|have] been confirmed for ${name} ${year} at ${venue}, ${city}.`,
          `It’s on the poster: ${artist.name} will play ${name} ${year}, at ${venue} in ${city}.`,
          `${name} ${year} has ${artist.name}. The set takes place at ${venue}, ${city}.`,
          `${city} can look forward to ${artist.name}: ${name} has confirmed a set at ${venue}.`,
          `One more name for ${name} ${year}: ${artist.name}, live at ${venue} in ${city}.`,
          `The booking everyone had been guessing at is done. ${artist.name} will be at ${name} ${year}, at ${venue} in ${city}.`,
          `${artist.name} and ${name} have found a date. It’s ${venue} in ${city}, in ${year}.`,
          `${name} has been on the phone. The result: ${artist.name}, at ${venue} in ${city}.`,
          `If you’re going to ${name} ${year}, you’re going to see ${artist.name}. The festival confirmed the set at ${venue} this week.`,
          `Another slot is gone. ${artist.name} will play ${name} ${year} at ${venue}, ${city}.`,
        ),
      },
      { p: weightOf(festival, artist, headliners.includes(artist.name)) },
      {
        p: oneOf(
          festival,
          `${short} takes place ${when}, in front of a daily crowd of roughly ${cap}.`,
          `Roughly ${crowd} will be there. ${short} takes place ${when}.`,
          `Mark your calendar: ${short} is ${when}, with a daily crowd of roughly ${cap}.`,
          `Organizers expect roughly ${crowd} at ${short} ${when}.`,
          `That’s ${when}, and roughly ${crowd} will be watching.`,
          `${short} is ${when}. With roughly ${crowd}, it’s worth being early.`,
          `See you ${when}, somewhere among roughly ${cap} others.`,
          `It all happens ${when}. The site takes roughly ${crowd}.`,
          `There’s time to learn the words: ${short} is ${when}, and roughly ${crowd} will be singing.`,
          `Roughly ${crowd} are expected ${when}. Most of them have just cheered.`,
        ),
      },
    ],
  });
}

/**
 * How important this artist is for the festival. If there are few stars, smaller artists can be at the top, and the
 * text says so.
 */
function weightOf(festival: Festival, artist: ChartArtist, isAtTheTop: boolean): string {
  const { short } = festival;
  const { tier } = artist;
  if (tier === 'superstar') {
    return oneOf(
      festival,
      'This is the kind of booking a festival builds a whole poster around. Expect to see that name a great deal before gates open.',
      'Posters get designed around a name like this one, and the festival will lean on it all the way to the weekend.',
      'The festival won’t let anyone forget this booking before the weekend.',
      'With this name on the bill, the rest of the poster can relax.',
      'Somewhere, a rival festival has just closed its laptop.',
      'Expect the ticket page to be slow today.',
      'It’s the sort of name that people drive all night for.',
      'There are bookings, and there are announcements. This is an announcement.',
      'Hotels nearby noticed before we did.',
      'No one else on the bill will mind playing earlier.',
    );
  }
  if (tier === 'major') {
    return isAtTheTop
      ? oneOf(
          festival,
          `Elsewhere this is a solid main-stage name. ${short} has put it at the top of the poster.`,
          'A name that holds up the middle of most bills carries this one from the top.',
          `Other festivals would have offered the main stage. ${short} offered the headline.`,
          `It’s a first turn at the top of a poster this size, and ${short} seems sure about it.`,
          'Main-stage regulars, meet your new headline act.',
          `${short} has gone to the top with a name that others keep for the afternoon.`,
        )
      : oneOf(
          festival,
          'It’s a solid main-stage name, the sort that holds a bill together.',
          'Headliners sell the tickets. Main-stage names like this one keep people on the field all afternoon.',
          'Nothing wild, nothing wrong: this is how good bills are made.',
          'It’s the set that people plan their dinner around.',
          'You may not have bought the ticket for this name, but you’ll tell people you did.',
          'A safe pair of hands for the hour when the sun is in everyone’s eyes.',
        );
  }
  return isAtTheTop
    ? oneOf(
        festival,
        `It’s a small name for the top of a poster, but ${short} has a record of putting acts in front of crowds beyond their own reach.`,
        `Never heard of them? That’s the idea. ${short} likes to put names at the top before everyone knows them.`,
        `Half the crowd will look this name up on the way there. That’s how ${short} likes it at the top of its poster.`,
        `It’s a bold choice for the headline. ${short} has been right about such names before.`,
      )
    : oneOf(
        festival,
        `The headliners are bigger, but ${short} has a record of putting acts in front of crowds beyond their own reach.`,
        `It’s not the largest print on the poster, for now. ${short} has put acts like this in front of crowds they couldn’t have drawn alone.`,
        'Write the name down. You’ll want to say that you saw them early.',
        `${short} keeps a few slots for names like this one, and they’re often the sets that people talk about on the way home.`,
      );
}

export function fesNewsPreview(festival: Festival): void {
  const { name, short, city, flag, venue, blurb } = festival;
  const { plain, year, since, edition, dates, gates, crowd, soon, stay, me, headliners, isFirst } =
    factsOf(festival);
  const entry = fesEntry(festival.id);
  const names = headliners.length
    ? `Headline duties fall to ${listed(headliners)}.`
    : 'The full bill is on the festival page.';
  fesFile(festival, {
    kind: 'preview',
    tone: 'culture',
    headline: oneOf(
      festival,
      `What You Need to Know About ${name} ${year}`,
      `How Do I Get There and Who Is Playing? Your ${plain} Guide`,
      `${name} ${year}: Everything to Know Before You Go`,
      `${name} Is Almost Here: Our Guide`,
      `Pack Your Boots: ${name} ${year} Is Here`,
      `${city} Gets Ready for ${name}`,
      `Before You Leave for ${short}, Read This`,
      `A ${stay} at ${short}: Who Plays and What to Expect`,
      `First Time at ${short}? Start Here`,
      `All Roads Lead to ${city}`,
    ),
    standfirst: `${venue}, ${city} ${flag} · ${dates}`,
    blocks: [
      {
        p: isFirst
          ? `${name} opens its gates for the first time ${soon}. ${venue} in ${city} has room for ${crowd}.`
          : oneOf(
              festival,
              `The ${edition} edition of ${name} takes over ${venue} in ${city} ${soon}. It launched in ${since} and draws more than ${crowd}.`,
              `${city} is filling up. ${name} takes over ${venue} ${soon} for its ${edition} edition. Since ${since} it has grown to more than ${crowd}.`,
              `Pack light. ${name}, running since ${since}, opens its ${edition} edition at ${venue} in ${city} ${soon}, with more than ${crowd}.`,
              `This is the weekend. ${name} returns to ${venue} in ${city} for its ${edition} edition, and more than ${crowd} are on their way. It all began in ${since}.`,
              `If ${city} sounds louder than usual, it’s ${name}. The ${edition} edition takes over ${venue} ${soon}. What began in ${since} now brings in more than ${crowd}.`,
              `Charge your phone, then forget about it: ${name} is on ${soon}, at ${venue} in ${city}. It’s the ${edition} edition since ${since}, for more than ${crowd}.`,
              `More than ${crowd} will walk through the gates of ${venue} in ${city} ${soon}. They’re there for the ${edition} edition of ${name}, which has been going since ${since}.`,
              `Trains to ${city} are full, and here’s why: ${name} opens its ${edition} edition at ${venue} ${soon}. It started in ${since}, and more than ${crowd} now turn up.`,
              `${venue} in ${city} has a weekend ahead of it. More than ${crowd} are coming to the ${edition} edition of ${name}, which has been held since ${since}.`,
              `You’ve had since ${since} to get ready. ${name} opens its ${edition} edition ${soon}, at ${venue} in ${city}, and expects more than ${crowd}.`,
            ),
      },
      { h: 'When is it and who is performing?' },
      {
        p: festival.isOneNight
          ? `It’s one night only, in week ${gates}. ${names}`
          : `Gates open in week ${gates} and the site stays live until the Monday. ${names}`,
      },
      {
        p:
          entry && isBooked(entry)
            ? entry.slot === 'Headline'
              ? `${me} [closes|close] the main stage.`
              : `${me} [plays|play] the ${entry.slot ?? 'undercard'} this year.`
            : oneOf(
                festival,
                `The site runs ${stagesOf(festival)} across the weekend.`,
                `There are ${stagesOf(festival)}, and you can hear the next one from each of them.`,
                `With ${stagesOf(festival)} to choose from, you’ll miss something good. Everyone does.`,
                `It’s spread over ${stagesOf(festival)}. Pick one and stay, or walk all weekend.`,
                `Music comes from ${stagesOf(festival)}, and from the campsite.`,
                `All in all there are ${stagesOf(festival)}. The small one has the shade.`,
                `You’ll find ${stagesOf(festival)} on the map, and two more queues than you expected.`,
                `There’s music on ${stagesOf(festival)} from noon until someone complains.`,
                `The acts are shared out over ${stagesOf(festival)}, the toilets less generously.`,
                `Expect ${stagesOf(festival)}, one of them always running late.`,
              ),
      },
      { h: 'What is it actually like?' },
      { p: blurb },
    ],
  });
}

function stagesOf({ cap }: Festival): string {
  if (cap >= 100_000) return 'eight stages';
  return cap >= 50_000 ? 'five stages' : 'three stages';
}

/** Reports that two popular artists play at the same time. */
export function fesNewsClash(festival: Festival): void {
  const acts = fesLineup(festival);
  if (acts.length < 4) return;
  const { name, short, venue, city } = festival;
  const [, one, other] = acts.map((act) => act.name);
  const { cap, plain, year } = factsOf(festival);
  fesFile(festival, {
    kind: 'clash',
    tone: 'tabloid',
    headline: oneOf(
      festival,
      `${one} and ${other} Set to Clash at ${short}`,
      `The ${plain} Clash No One Wanted`,
      `${name} Schedule Puts ${one} Against ${other}`,
      `${one} or ${other}? ${short} Makes You Choose`,
      `Same Hour, Two Stages: ${one} and ${other} at ${short}`,
      `${short} Fans Can’t Have Both ${one} and ${other}`,
      `The Hardest Choice at ${name} ${year}`,
    ),
    standfirst: `Schedule released · ${venue}, ${city}`,
    blocks: [
      {
        p: oneOf(
          festival,
          `${name} has released its stage times, and ${one} and ${other} are on at the same hour, at opposite ends of the site.`,
          `Someone at ${name} has a sense of humor. According to the stage times, ${one} and ${other} play at the same hour, at opposite ends of the site.`,
          `The stage times are out, and so are the complaints: ${one} here, ${other} over there, both at the same hour.`,
          `You can see ${one} at ${name}, or you can see ${other}. You can’t see both: they’re on at the same time.`,
          `${name} has put ${one} and ${other} on at the same hour. Friendships are being tested.`,
          `Bad news for anyone who likes both ${one} and ${other}: ${name} has them on at the same hour.`,
          `There were a hundred ways to fill the ${name} timetable. This one has ${one} and ${other} playing against each other.`,
          `Two stages, one hour: ${one} and ${other} will play ${name} at the very same time.`,
          `The ${plain} timetable is online. Scroll down to ${one}, then across to ${other}, then sit down for a moment.`,
          `${one} or ${other}? ${name} has scheduled them for the same hour, and won’t say why.`,
        ),
      },
      {
        p: oneOf(
          festival,
          `With around ${cap} people on site and a walk of several minutes between the stages, the crowd will have to pick one.`,
          `It takes several minutes to walk from one stage to the other. Around ${cap} people will have to pick one and hear about the other.`,
          `No one will see both. The stages are several minutes apart, and around ${cap} people will be in the way.`,
          `You could run. With around ${cap} people between the two stages, you’d catch half a chorus of each.`,
          `Couples are advised to split up and compare notes. Around ${cap} people will be doing the same.`,
          `Around ${cap} people have a decision to make, and several minutes of mud between the options.`,
          `Some will watch one half of each. With around ${cap} people on the paths, that means watching neither.`,
          `Expect around ${cap} people to check their phones at once, and half of them to regret it.`,
          `The walk takes several minutes on an empty field. With around ${cap} people, it won’t be empty.`,
          `Around ${cap} people will tell their friends that they made the right choice.`,
        ),
      },
      {
        p: oneOf(
          festival,
          'Organizers have not commented. They rarely do.',
          'Asked about it, the organizers sent a map.',
          'The festival says that it’s “a celebration of choice”.',
          'A spokesperson called it “a nice problem to have”, from a car.',
          'The timetable is final, the organizers say. So were the last two.',
          'We asked both camps. Both were sure that theirs is the bigger crowd.',
          'Both acts say they’re big fans of the other. They’ll have to take each other’s word for it.',
          'A petition has been started. It has a spelling mistake in it.',
          'There’s always the livestream, says the festival. There’s always the rain, say the regulars.',
          'The person who made the timetable is said to be on vacation.',
        ),
      },
    ],
  });
}
