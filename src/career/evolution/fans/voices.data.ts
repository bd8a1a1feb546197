/*
 * Holds the people and sentences from which voiceOf puts together a fan's comment. It picks a
 * country by its number of fans, then one of that country's people, then a line for the tier: from
 * MISSING during a break, otherwise from LINES. The person and the line are picked independently,
 * so every sentence must suit every name. PEOPLE is read without a check, so each country that
 * marketsByFans can return needs at least one entry. The placeholders and the bracketed pairs are
 * resolved by worded, which gets the artist, the hit and the first release.
 */
import type { FanbaseTiers } from '../../../core/record/career-evolution';

/**
 * Pick ties the names to real fields of FanbaseTiers, and the records below must have a list for
 * each. Lists may differ in length, but none may be empty. voiceOf moves one line ahead every two
 * weeks and wraps around: with 12 lines and a start at 5, week 20 is turn 10 and gives index (5 +
 * 10) % 12 = 3. So 12 lines last 24 weeks and 8 last 16. Adding or moving lines changes which one
 * is due. Titles need curly double quotes, since heardThisWeek turns just those into single ones
 * inside its own.
 */
export type TierId = keyof Pick<FanbaseTiers, 'superfans' | 'core' | 'casual'>;

/** Names of fans with their towns, by country. */
export const PEOPLE: Readonly<Record<string, readonly (readonly [name: string, town: string])[]>> = {
  US: [
    ['Dana', 'Cleveland'],
    ['Marcus', 'Atlanta'],
    ['June', 'Tucson'],
  ],
  CA: [
    ['Priya', 'Calgary'],
    ['Étienne', 'Québec'],
  ],
  MX: [
    ['Ximena', 'Puebla'],
    ['Rodrigo', 'Tijuana'],
  ],
  BR: [
    ['Thaís', 'Recife'],
    ['Caio', 'Porto Alegre'],
  ],
  AR: [
    ['Milagros', 'Rosario'],
    ['Tomás', 'Córdoba'],
  ],
  CO: [
    ['Valentina', 'Cali'],
    ['Andrés', 'Medellín'],
  ],
  GB: [
    ['Callum', 'Leeds'],
    ['Aisha', 'Birmingham'],
  ],
  FR: [
    ['Camille', 'Nantes'],
    ['Yanis', 'Marseille'],
  ],
  DE: [
    ['Lena', 'Leipzig'],
    ['Emre', 'Cologne'],
  ],
  NG: [
    ['Amara', 'Lagos'],
    ['Tunde', 'Ibadan'],
  ],
  ZA: [
    ['Lerato', 'Durban'],
    ['Pieter', 'Cape Town'],
  ],
  GH: [
    ['Akosua', 'Kumasi'],
    ['Kofi', 'Accra'],
  ],
  JP: [
    ['Haruka', 'Osaka'],
    ['Ren', 'Sapporo'],
  ],
  KR: [
    ['Jiwoo', 'Busan'],
    ['Minjun', 'Incheon'],
  ],
  IN: [
    ['Ananya', 'Pune'],
    ['Kabir', 'Kolkata'],
  ],
  AU: [
    ['Matilda', 'Perth'],
    ['Jarrah', 'Brisbane'],
  ],
  NZ: [
    ['Aroha', 'Wellington'],
    ['Finn', 'Dunedin'],
  ],
};

/** Comments by fans. {hit} is the most streamed song, {first} the artist's first release. */
export const LINES: Readonly<Record<TierId, readonly string[]>> = {
  superfans: [
    'I named my cat after “{first}”. She comes when I play it.',
    'Ask me for any line of “{hit}”. Any line.',
    'My sister has stopped asking what’s on in the car. It’s {artist}.',
    'I have every song on the wall, in order. “{first}” hangs over the bed.',
    'Four of us meet on Sundays and listen to everything. Front to back.',
    'People at work know “{hit}” now. They had no choice.',
    'I learned the guitar for “{first}”. It’s still the only thing I can play.',
    'If {artist} [plays|play] within six hours of here, I am there.',
    'I wrote the words of “{hit}” on my shoes. Both of them.',
    'I defend {artist} at family dinners. Grandma has given up.',
    'My alarm has been “{first}” since the day I found it.',
    'I keep a spare copy of everything, in case the first one gets tired.',
  ],
  core: [
    '“{hit}” got me through the exams. I passed two of three.',
    'New song from {artist}? I stop what I’m doing. Then I carry on.',
    'I run to “{hit}”. It’s exactly one hill long.',
    'We danced to “{hit}” at the wedding. Not ours. Still.',
    'There is always one {artist} song on my list for the night shift.',
    'I like the quiet ones more than “{hit}”. Don’t tell anyone.',
    'My boyfriend sings “{hit}” wrong, and now I do, too.',
    'I missed the bus because of the last chorus of “{hit}”.',
    'I don’t follow many people. I follow {artist}.',
    '“{hit}” sounds better with the window open.',
    'The bakery downstairs plays “{hit}” at six. I have made my peace with it.',
    'I sent “{hit}” to my brother. He answered with a heart, which never happens.',
  ],
  casual: [
    'Is that the one with “{hit}”? I like that one.',
    '“{hit}” was on in the taxi. I asked what it was.',
    'My daughter plays it all day. By now I hum along.',
    'I know the chorus of “{hit}”. The rest I make up.',
    'It came after another song, and I let it run.',
    'I thought “{hit}” was by someone else. Sorry.',
    'The gym plays “{hit}” between two songs I don’t like.',
    'A friend put “{hit}” on. I didn’t skip it, which says something.',
    'I heard “{hit}” in a shop and stayed for the end.',
    'Good for cooking. I don’t know the name of the song.',
    'Somebody on the train had it on too loud. I didn’t mind.',
    'I’ve saved “{hit}”. I’ll get to the others one day.',
  ],
};

/** Comments by fans during a break. */
export const MISSING: Readonly<Record<TierId, readonly string[]>> = {
  superfans: [
    'Take your time. We have “{first}” until then.',
    'Sunday evenings we still meet and play everything. There is a chair for {artist}.',
    'I counted the weeks. Then I stopped counting and put on “{hit}”.',
    'Rest well. We’re not going anywhere.',
    'I play “{hit}” at the window, in case {artist} [walks|walk] by.',
    'We have started to guess the first words of the next song. I say “morning”.',
    'My sister asked if we’re all right. We are. We have the old ones.',
    'I wrote a letter. It is short. It says: sleep.',
  ],
  core: [
    'It’s quiet without {artist}. I’ve gone back to the old ones.',
    'I’m glad when someone takes a break before they break.',
    'I check on Fridays, out of habit.',
    '“{hit}” does for now.',
    'I found two old songs that I had never heard. So there is that.',
    'Funny how loud a silence can be.',
    'When {artist} [is|are] back, someone tell me. I’ll be at work.',
    'I hope there is a beach involved.',
  ],
  casual: [
    'Oh, they are on a break? I hadn’t noticed. “{hit}” is still on everywhere.',
    'Wasn’t there something new last month? No? All right.',
    'I read about it somewhere. Hope it’s nothing bad.',
    'That gives me time for the other songs.',
    'The radio doesn’t seem to know. It plays “{hit}” like before.',
    'My daughter is a little sad about it. I bought her an ice cream.',
    'Everybody needs a holiday.',
    'Is that why it’s so quiet?',
  ],
};
