/*
 * Holds the sentences with which five press accounts report the events of a week. Each entry joins
 * an account to a table, in which an event or a special case of it leads to a list of alternative
 * texts. The texts are raw material: the names in braces and the word pairs in square brackets
 * still have to be resolved with the words of a `Happening` before anyone can read them. The
 * tables overlap on purpose of tone only in part, so a song that returns to the chart has texts in
 * four voices, while a lost lead has them in one.
 */
import { type Outlet, SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { lines } from '../../../data/names';
import type { Lines } from './happenings';

/**
 * An account and its way of talking. In the texts, `{title}` and the like are gaps for the words
 * of the event. JavaScript leaves them alone because only a dollar sign before the brace starts an
 * interpolation, so `#{rank}` stays as it is, and adding a dollar sign would turn the gap into
 * code. A pair such as `[is|are]` has the singular first and stands right after the `{artist}` or
 * `{rival}` it agrees with. Verbs that belong to the song need no pair: "{title}" by {artist}
 * stays at #1, even if the artist is a band.
 */
export interface PressVoice {
  /**
   * The account that posts the texts, taken from the shared table of accounts. `Lines` knows
   * nothing about its speaker, so this field is what ties a tone to an account; swapping two
   * outlets would swap the voices without any type error.
   */
  outlet: Outlet;
  /**
   * Keys are events or special cases, and any of them may be absent: no voice below has texts for
   * `free`, `smallCrowd` or `playing`. A misspelled key is a type error, a misspelled gap is not.
   * A text may only use gaps that its event fills. For the player's events that means the artist
   * and handle plus a few words: `newSong` adds just the title, `show` the city and venue but no
   * title, `silence` only the weeks. `sameDay` has the rival's name but not the title of the
   * rival's song.
   */
  says: Lines;
}

/**
 * These are the same objects as in the shared table, not copies, so the entries below repeat none
 * of the account data. Each of the five is used for exactly one entry. A further voice needs its
 * account here and an entry of its own in the list.
 */
const { popbase, smz, chartdata, musicenthusiast, billboard } = SPECIAL_ACCOUNTS;

/**
 * Texts depend on who is who. `{artist}` is whom the event is about, so with `losesTop` it is the
 * old leader and `{rival}` the new one, and with `closeRace` it is #2: at 9.1 against 9 million,
 * Bo is the artist, Ada the rival and the gap 100.0K. In `ownSuccessor` both songs are by
 * `{artist}`, and `{rivalTitle}` is the one replaced. Wording relies on the figures too:
 * `shortStay` speaks of one week, `holdsTop` of several, and "{weeks}th" needs a number like 10 or
 * 20. `reigns` and `rules` are special cases of a long lead. The list is readonly, its entries are
 * not.
 */
export const PRESS: readonly PressVoice[] = [
  // Reports what happened in one sentence, sometimes with a short remark.
  {
    outlet: popbase,
    says: {
      takesTop: lines`
        "{title}" by {artist} is the new #1 song on the Hot 100.
        New #1: {artist} [replaces|replace] {rival} at the top of the Hot 100 with "{title}".
        {artist} [wakes|wake] up at #1. The song is "{title}".
        "{title}" takes over the Hot 100. {artist} [has|have] been informed.
        The Hot 100 has a new leader: {artist} with "{title}".
        {rival} [is|are] no longer #1. {artist} [is|are], with "{title}".
        {artist} [is|are] the answer to this week's question. #1 with "{title}".`,
      holdsTop: lines`
        "{title}" by {artist} stays at #1. That makes {weeks} weeks in a row.
        Week {weeks} at #1 for {artist} and "{title}".
        Still #1: "{title}" by {artist}. Weeks at the top: {weeks}.
        {artist} [spends|spend] week {weeks} on top of the Hot 100 with "{title}".
        Nothing new at #1. "{title}" by {artist} has been there for {weeks} weeks.
        {artist} [has|have] now been #1 for {weeks} weeks with "{title}". The furniture has arrived.
        Somebody check on the runners-up. "{title}" by {artist} is in week {weeks} at #1.
        {artist} [joins|join] the {weeks}-week club at #1 with "{title}".
        "{title}" by {artist} leads again. Weeks so far: {weeks}.
        The top of the Hot 100 reads "{title}" by {artist}, as it has for {weeks} weeks.`,
      reigns: lines`
        Week {weeks} at #1 for "{title}". {artist} may start forwarding the mail.
        "{title}" by {artist} is #1 for week {weeks}. We have saved this sentence as a template.
        {weeks} weeks. {artist} [has|have] asked for curtains up there.
        Good morning. It is still "{title}" by {artist}. It has been for {weeks} weeks.
        {artist}, #1, {weeks} weeks. Our keyboard now writes it by itself.
        This account has known other #1 songs. "{title}" is in week {weeks}.
        {weeks} weeks of "{title}" at the top. {artist} and the view are on first-name terms.`,
      rules: lines`
        Week {weeks}. Two of our interns have never seen a #1 that isn't "{title}".
        "{title}" by {artist}: {weeks} weeks at #1. The word new has been retired.
        {artist} could be replaced at #1 by a statue of {artist}. Week {weeks}.
        {weeks} weeks at #1. There's a bakery on the way up to "{title}" now.
        Someone asked us who was #1 before {artist}. We had to look it up. Week {weeks}.`,
      albumTakesTop: lines`
        "{title}" by {artist} is the new #1 album.
        {artist} [has|have] the #1 album this week with "{title}".
        New at the top of the Tally 200: "{title}" by {artist}.
        {artist} [moves|move] {rival} off the top of the album chart with "{title}".
        The #1 album belongs to {artist}. It is called "{title}".
        "{title}" leads the Tally 200. {artist} may now frame the chart.`,
      entry: lines`
        "{title}" by {artist} enters the Hot 100 at #{rank}.
        {artist} [arrives|arrive] at #{rank} on the Hot 100 with "{title}".
        New on the Hot 100: "{title}" by {artist} at #{rank}.
        {artist} [joins|join] the Hot 100 at #{rank}. Say hello to "{title}".
        #{rank} for {artist}: "{title}" is new on the chart this week.
        "{title}" walks into the Hot 100 at #{rank}. {artist} held the door.`,
      returns: lines`
        "{title}" by {artist} returns to the Hot 100 at #{rank}.
        {artist} [is|are] back on the Hot 100 with "{title}", at #{rank}.
        Back on the chart: "{title}" by {artist}, #{rank}.
        "{title}" had left the Hot 100. It forgot something. #{rank} for {artist}.
        We had taken "{title}" off the list. {artist} [puts|put] it back at #{rank}.`,
      newSong: lines`
        {artist} [has|have] released a new song, "{title}".
        "{title}" by {artist} is out.
        New music from {artist}: "{title}".
        {artist} [is|are] back in your headphones with "{title}".
        Out this week: "{title}", the new song by {artist}.
        {artist} released "{title}". Please form an orderly opinion.`,
      newAlbum: lines`
        {artist} [has|have] released the project "{title}".
        "{title}" by {artist} is out in full.
        {artist} [gives|give] us "{title}", from the first track to the last.
        Clear an evening: "{title}" by {artist} is here.
        The new release by {artist} is called "{title}", and it is out.
        "{title}" is out. {artist} can sleep now.`,
      newVideo: lines`
        The video "{title}" by {artist} is out.
        {artist} [has|have] released a new video, "{title}".
        Now watching: "{title}" by {artist}.
        New on VidTube: {artist} with "{title}".
        {artist} [shares|share] the video "{title}". Press play, then pause on everything.
        "{title}" is here, with pictures. Thank {artist}.`,
      newFilm: lines`
        {artist} can be seen in "{title}" from this week.
        "{title}" is out, and {artist} [is|are] in it.
        New in cinemas and on sofas: "{title}" with {artist}.
        {artist} [has|have] a new film, "{title}". There will be popcorn.`,
      show: lines`
        {artist} played {venue} in {city}. The city is looking for its voice.
        {city} had {artist} for one night and would like another.
        Last night in {city}: {artist}, {venue}, and very little sleep.
        {artist} [has|have] left {city}. The crowd at {venue} hasn't quite.
        Tour diary: {city}, {venue}, {artist}. The neighbors know every song now.`,
      losesTop: lines`
        {artist} [hands|hand] the #1 spot to {rival} this week.
        After this week's chart, {artist} [is|are] no longer #1. {rival} [is|are].
        {rival} [goes|go] up, {artist} [makes|make] room at #1.
        "{title}" by {artist} gives up #1 to "{rivalTitle}" by {rival}.
        The top of the Hot 100 has changed hands, from {artist} to {rival}.
        "{title}" by {artist} leaves the #1 spot. Flowers may be sent to the label.`,
    },
  },
  // Turns everything into a feud, but never invents figures.
  {
    outlet: smz,
    says: {
      sameDay: lines`
        {artist} and {rival} released on the SAME day. One calendar, two egos 👀
        Nobody releases next to {rival} by accident. {artist} did it with "{title}".
        SPOTTED: {artist} and {rival} on the same release day. Who checked with whom?
        {rival} dropped on {artist}'s release day. We've seen weddings end over less.
        "{title}" by {artist} had to share its birthday with {rival}. Cake was not shared.
        {artist} vs {rival}: same day, same shelf, zero eye contact.`,
      closeRace: lines`
        AWKWARD: only {gap} streams stand between {rival} at #1 and {artist} at #2. Somebody is refreshing that page tonight.
        {artist} missed #1 by {gap} streams. {rival} [sleeps|sleep] like a baby. We hear no one sent flowers.
        {gap} streams. That is all that keeps {artist} behind {rival}. Seat them apart at the awards 👀
        Do {artist} and {rival} still say hello? The gap at the top of the Hot 100 is {gap} streams.
        "{title}" vs "{rivalTitle}": {gap} streams apart, and both camps are VERY quiet today.
        EXCLUSIVE: we did the maths. {artist} [needs|need] {gap} more streams to ruin {rival}'s week.
        {rival} [is|are] #1. {artist} [is|are] #2 and {gap} streams away. It's giving season finale.
        A feud has entered the chart: {rival} [leads|lead] {artist} by just {gap} streams.`,
      reigns: lines`
        {weeks} weeks at #1 and nobody has found a scandal about {artist}. We're looking. We're tired.
        Who is going to stop "{title}"? Asking for nine other artists, who asked us to ask.
        {artist}, #1, week {weeks}. The runners-up have started a group chat. We're in it 👀
        Sources close to #2 say that #2 is FINE with it. Week {weeks}.
        {weeks} weeks of {artist} at the top. Someone is going to do something silly soon.`,
      takesTop: lines`
        {artist} just took #1 from {rival}. Group chat, NOW 👀
        {rival} had the #1 song last week. {artist} [has|have] it today. We're not saying feud. We're spelling it.
        OUCH: "{title}" by {artist} throws "{rivalTitle}" off the top.
        {artist} in, {rival} out. The #1 dressing room has a new name on the door.
        No one move: {artist} [has|have] taken the crown from {rival}.
        {rival} [was|were] #1 until this morning. Then came {artist} with "{title}".`,
      shortStay: lines`
        Blink and you missed it: "{title}" by {artist} is off the Hot 100 after ONE week.
        One week. That was the chart life of "{title}". Thoughts with {artist}.
        "{title}" by {artist} came, saw #{rank} and left.
        FLOP WATCH: {artist} had one week on the Hot 100 with "{title}". It's over.
        {artist} unpacked for one night only. "{title}" is gone from the Hot 100.
        Milk lasts longer. "{title}" by {artist} leaves the Hot 100 after one week.
        Who told {artist} to book the victory dinner? "{title}" lasted a single week.`,
      fall: lines`
        DOWN BAD: "{title}" by {artist} drops {places} places, from #{from} to #{rank}.
        Somebody hold {artist}'s phone. "{title}" fell from #{from} to #{rank}.
        {places} places in one week. "{title}" by {artist} took the stairs, all of them.
        What happened to "{title}"? #{from} last week, #{rank} now. {artist} [has|have] not commented.
        {artist} [slides|slide] from #{from} to #{rank} with "{title}". We brought popcorn.
        "{title}" at #{rank}, after #{from} last week. {artist}'s team is in a LONG meeting.
        "{title}" loses {places} places. Friends of {artist} say nothing. We have many friends.
        CAREFUL on the way down, {artist}: #{from} to #{rank} with "{title}".
        {artist} and gravity were seen together. "{title}" is at #{rank} now.
        Who left the window open? "{title}" by {artist} went from #{from} to #{rank}.
        We'd never say flop. We'd say #{from} last week and #{rank} today. "{title}" by {artist}.`,
      silence: lines`
        MISSING: {artist}. Last seen {weeks} weeks ago, holding a new song.
        {weeks} weeks without a release from {artist}. Studio? Beach? Witness protection?
        Has anyone heard from {artist}? We count {weeks} quiet weeks 👀
        {artist} [has|have] released nothing for {weeks} weeks. Either it's a masterpiece or it's a hammock.
        Day one of asking where {artist} [is|are]. Week {weeks} of no new music.
        {weeks} weeks of silence. {artist} [is|are] plotting, and we respect it.`,
      ownSuccessor: lines`
        {artist} [has|have] beef with {artist}: "{title}" kicks "{rivalTitle}" off #1.
        Who took #1 from {artist}? {artist} did. We need a minute.
        PLOT TWIST: only {artist} could stop {artist}.
        "{title}" replaces "{rivalTitle}" at #1. Both by {artist}. Family dinner will be tense.
        {artist} had a rival at the top and it was in the mirror.`,
    },
  },
  // Talks in figures.
  {
    outlet: chartdata,
    says: {
      passes: lines`
        New order: #{rank} "{title}" ({artist}), behind it "{rivalTitle}" ({rival}).
        {artist} passed {rival} this week. "{title}" is #{rank}.
        "{title}" overtook "{rivalTitle}". #{rank} for {artist}.
        Last week {rival} [was|were] ahead of {artist}. This week it is the other way round.
        Overtaken: "{rivalTitle}" by {rival}. By: "{title}", {artist}, now #{rank}.
        {artist} and {rival} swapped sides. "{title}" is #{rank}.`,
      isPassed: lines`
        {rival} passed {artist} this week. "{title}" is #{rank}.
        "{rivalTitle}" overtook "{title}", which is now #{rank}.
        New order: "{rivalTitle}" ({rival}) before "{title}" ({artist}, #{rank}).
        Last week {artist} [was|were] ahead of {rival}. This week it is the other way round.
        Overtaken: "{title}" by {artist}, now #{rank}. By: "{rivalTitle}", {rival}.
        {rival} found the way past "{title}". {artist} stands at #{rank}.`,
      climb: lines`
        "{title}" by {artist}: #{from} → #{rank}. +{places}.
        Up {places} places this week: {artist}, "{title}", now #{rank}.
        On our desk today: "{title}", from #{from} to #{rank}.
        {artist} [gains|gain] {places} places with "{title}". New position: #{rank}.
        Last week #{from}. This week #{rank}. "{title}" by {artist}.
        +{places}. That's the post. ("{title}" by {artist}, #{rank}.)
        {artist}, "{title}": {places} places better than last week. #{rank}.
        A climb of {places}. "{title}" by {artist} now stands at #{rank}.
        A green arrow for {artist}: "{title}", #{from} → #{rank}.
        #{rank}, formerly #{from}: {artist} with "{title}".
        "{title}" went up {places} places while we made coffee. {artist}, #{rank}.`,
      fall: lines`
        "{title}" by {artist}: #{from} → #{rank}. −{places}.
        Down {places} places: "{title}", now #{rank}. We report, we don't judge.
        Last week #{from}, this week #{rank}: "{title}" by {artist}.
        {artist} [loses|lose] {places} places with "{title}". Position: #{rank}.
        −{places} for "{title}" by {artist}. Gravity remains undefeated.
        "{title}" moves from #{from} to #{rank}. The arrow is red.`,
      returns: lines`
        Re-entry: "{title}" by {artist}, #{rank}.
        "{title}" was off the chart and is on it again. #{rank}. We kept the row.
        {artist}, "{title}": gone, then #{rank}. There is no arrow for that.
        #{rank} for "{title}" by {artist}, which we had already filed under past.`,
      milestone: lines`
        "{title}" by {artist} has passed {streams} streams.
        {streams} streams and counting: {artist}, "{title}".
        Milestone: {artist} [crosses|cross] {streams} streams with "{title}".
        Streams of "{title}" by {artist}: more than {streams}, as of this week.
        {artist} [needs|need] a longer counter. "{title}" is past {streams} streams.
        We had to widen the column. "{title}" by {artist}: {streams} streams.`,
      opening: lines`
        First week of "{title}" by {artist}: {streams} streams.
        {artist} [opens|open] with {streams} streams. Song: "{title}".
        "{title}", week one: {streams} streams. {artist} now knows, too.
        Opening figure for {artist}: {streams} streams with "{title}".
        {streams}. First-week streams of "{title}" by {artist}.
        The first week is in. {artist}, "{title}", {streams} streams.`,
      crowd: lines`
        Most songs on this week's Hot 100: {artist}, with {count}.
        {artist} [has|have] {count} songs on the Hot 100. Nobody has more.
        Entries this week: {artist} {count}, everyone else fewer.
        {count} of 100 songs on the chart are by {artist}. That is {count}%.
        {artist} [holds|hold] {count} places of the Hot 100 at once.
        We counted twice: {count} songs by {artist} on one chart.`,
      closeRace: lines`
        Distance between #1 and #2: {gap} streams. {rival} [leads|lead], {artist} [follows|follow].
        #1 "{rivalTitle}". #2 "{title}". Difference: {gap} streams.
        {gap} streams decide the top of the Hot 100 this week, in favor of {rival}.
        {artist} [is|are] {gap} streams short of #1.
        {rival}'s lead over {artist} is {gap} streams. Margins like that keep us young.
        A close week: {rival} ahead of {artist} by {gap} streams.`,
    },
  },
  // Writes like a friend who sends songs at midnight.
  {
    outlet: musicenthusiast,
    says: {
      newSong: lines`
        Put "{title}" by {artist} on your way home today. Trust us.
        New {artist} in the rotation: "{title}". The kettle is on, sit down.
        We've had "{title}" on since this morning. Well done, {artist}.
        Support the people who make things: {artist} just put out "{title}".
        Someone out there needs "{title}" by {artist} this week. Pass it on.
        Small room, big song: "{title}" by {artist}.
        Tonight's recommendation is "{title}". Be kind to {artist}, releasing music is scary.
        Three words: {artist}, "{title}", headphones.`,
      newAlbum: lines`
        A whole record by {artist}! "{title}", front to back, phone in the other room.
        "{title}" by {artist} is out. Start at track one like your parents did.
        We're making soup and playing "{title}" by {artist}. Join us.
        {artist} made a body of work. It's called "{title}" and it deserves an evening.
        No skipping today. "{title}" by {artist}, in order, please.
        Lights down, "{title}" on. Thank you, {artist}.`,
      climb: lines`
        Look at "{title}" go! {artist} [climbs|climb] from #{from} to #{rank}.
        Someone sent "{title}" by {artist} to someone, who sent it on. Up {places} places.
        Remember "{title}"? {artist} [is|are] at #{rank} with it now. We never stopped humming.
        We love a song that takes its time. "{title}" by {artist} is at #{rank}, from #{from}.
        {places} places up for {artist}. Somebody hug "{title}".
        From #{from} to #{rank}: "{title}" by {artist} is having a lovely week.`,
      returns: lines`
        Look who's back! "{title}" by {artist} has found its way onto the chart again, at #{rank}.
        We knew "{title}" would come home. #{rank} for {artist}, and the kettle is on.
        Old friends are the best ones: "{title}" by {artist}, again at #{rank}.
        Someone played "{title}" to someone new. {artist} [is|are] back at #{rank}.`,
      farewell: lines`
        Goodbye to "{title}" by {artist}, which leaves the Hot 100 after {weeks} weeks.
        {weeks} weeks on the chart, and now it belongs to us alone. "{title}" by {artist}.
        Raise a glass: "{title}" has left the Hot 100. {weeks} good weeks, {artist}.
        "{title}" by {artist} goes home after {weeks} weeks on the Hot 100. Safe travels.
        Charts end, songs don't. {artist}'s "{title}" had {weeks} weeks.
        We'll still play "{title}". Thank you for {weeks} weeks, {artist}.`,
      entry: lines`
        Oh, this is nice: {artist} [is|are] on the Hot 100 at #{rank} with "{title}".
        New on the chart and already in our kitchen: "{title}" by {artist}, #{rank}.
        Welcome to the Hot 100, "{title}"! #{rank} for {artist}.
        {artist} [comes|come] in at #{rank}. If you haven't heard "{title}", lucky you, go.
        A warm hello to "{title}" by {artist}, new at #{rank}.
        We baked something for "{title}" by {artist}. New at #{rank}, still warm.
        Somewhere a radio just made a new friend: "{title}" by {artist}, #{rank}.
        Make room on the sofa for "{title}". {artist} [is|are] new at #{rank}.
        First listen tonight: "{title}" by {artist}, in at #{rank}. Tell us where you were.
        Good morning to {artist} only. "{title}", #{rank}.`,
    },
  },
  // Writes about popular music in a formal style.
  {
    outlet: billboard,
    says: {
      ownSuccessor: lines`
        {artist} [succeeds|succeed] {artist} at #1: "{title}" replaces "{rivalTitle}" on the Hot 100.
        A rare handover: {artist} [moves|move] from "{rivalTitle}" to "{title}" without leaving #1.
        {artist} [replaces|replace] a #1 song with another, "{title}". The seat stays warm.
        From "{rivalTitle}" to "{title}": the top of the Hot 100 remains with {artist}.
        The only change at #1 this week is the title. {artist} [leads|lead] with "{title}".`,
      backOnTop: lines`
        "{title}" by {artist} returns to #1 on the Hot 100.
        {artist} [reclaims|reclaim] the top of the Hot 100 with "{title}".
        Back at #1: "{title}" by {artist}, ahead of "{rivalTitle}".
        "{title}" has been to the top before. {artist} [takes|take] it there again.
        {artist} and #1 have found each other again. The song is "{title}".
        A second wind: "{title}" by {artist} leads the Hot 100 again.`,
      double: lines`
        {artist} [leads|lead] the Hot 100 with "{title}" and the Tally 200 with "{album}".
        The double: {artist} [is|are] #1 with a song and an album in the same week.
        Both charts, one name. {artist} [is|are] #1 with "{title}" and with "{album}".
        {artist} [completes|complete] the set: "{title}" tops the songs, "{album}" the albums.
        #1 song, #1 album. This week belongs to {artist}.`,
      returns: lines`
        "{title}" by {artist} re-enters the Hot 100 at #{rank}.
        After an absence, "{title}" by {artist} is listed again, at #{rank}.
        The Hot 100 welcomes back "{title}" by {artist} at #{rank}.`,
      staying: lines`
        "{title}" by {artist} spends its {weeks}th week in a row on the Hot 100.
        {weeks} consecutive weeks on the Hot 100 for {artist} and "{title}", now at #{rank}.
        A long run: "{title}" by {artist} reaches week {weeks} on the chart.
        {artist} [marks|mark] {weeks} weeks in a row on the Hot 100 with "{title}".
        Week {weeks} for "{title}" by {artist}, at #{rank}. Some songs simply stay.
        {weeks} charts in a row have listed "{title}" by {artist}.`,
      reigns: lines`
        "{title}" by {artist} records week {weeks} at #1. The record has been recorded.
        {artist} [remains|remain] at #1 with "{title}". That makes {weeks} weeks, entered in ink.
        The Hot 100 is led by "{title}" for week {weeks}. {artist} [has|have] our compliments.
        With {weeks} weeks at #1, "{title}" by {artist} enters the part of the book with fewer names.`,
      rules: lines`
        {weeks} weeks at #1: "{title}" by {artist} is no longer a hit, it is an address.
        "{title}" completes {weeks} weeks at the top. We have ordered a longer column for {artist}.
        After {weeks} weeks, the top of the Hot 100 may be described as occupied. {artist}, "{title}".`,
      albumHoldsTop: lines`
        "{title}" by {artist} spends week {weeks} at #1 on the Tally 200.
        {artist} [leads|lead] the Tally 200 for {weeks} weeks in a row with "{title}".
        {weeks} weeks at the top of the album chart: "{title}" by {artist}.
        The #1 album remains "{title}" by {artist}, now for {weeks} weeks.
        No album has outsold "{title}" in the {weeks} weeks it has led. Congratulations, {artist}.
        {artist} [keeps|keep] the #1 album. "{title}" is in week {weeks} at the top.
        The album chart opens, once more, with "{title}" by {artist}. Week {weeks}.
        {artist} [remains|remain] at #1 on the Tally 200. "{title}" has led for {weeks} weeks.
        {weeks} weeks, one album: "{title}" by {artist}.`,
      albumTakesTop: lines`
        "{title}" by {artist} is #1 on the Tally 200 this week.
        {artist} [leads|lead] the album chart with "{title}", ahead of the field.
        There is a new #1 on the Tally 200: "{title}" by {artist}.
        "{title}" brings {artist} to #1 on the Tally 200.
        The most popular album of the week is "{title}" by {artist}.
        {artist} [succeeds|succeed] {rival} at #1 on the Tally 200 with "{title}".`,
      crowd: lines`
        {artist} [places|place] {count} songs on this week's Hot 100, more than any other artist.
        {count} titles on one chart: {artist} [leads|lead] the Hot 100 in number.
        No artist has more songs on the Hot 100 this week than {artist}, with {count}.
        The Hot 100 lists {count} songs by {artist} this week.
        {artist} [is|are] the most frequent name on the Hot 100, with {count} entries.
        {count} entries for {artist} on the Hot 100. The typesetter sends regards.`,
    },
  },
];
