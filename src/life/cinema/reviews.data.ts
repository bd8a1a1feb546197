import type { CastingEntry } from './casting.data';

/** What a line says about a film. Critics only use it if all of this is true. */
export type Trait =
  | 'Film'
  | 'Series'
  | 'lead'
  | 'small part'
  | 'voice'
  | 'played well'
  | 'played badly'
  | 'led well'
  | 'good script'
  | 'weak script'
  | 'own film'
  | 'sequel'
  | 'with a song'
  | 'by a singer'
  | 'hit'
  | 'in theaters'
  | 'filmed'
  | CastingEntry['genre'];

type Line = readonly [says: string, ...of: Trait[]];

/** Lines from film critics, by how much they liked it. */
export const CIN_REVIEW_LINES: Readonly<Record<'high' | 'mid' | 'low', readonly Line[]>> = {
  high: [
    ['A confident production anchored by a commanding performance.', 'led well'],
    ['Sharp direction and a lead performance with real emotional weight.', 'led well'],
    ['A polished, memorable film that earns its biggest moments.', 'Film'],
    ['For two hours, nobody in the theater checked their phone. Not even the critics.', 'in theaters'],
    ['It knows what it wants to say, and stops once it has said it.'],
    ['Go with someone you can talk to afterwards. You’ll want to.', 'in theaters'],
    ['Every shot looks as if {director} had waited a week for the light.', 'filmed'],
    ['The rare crowd-pleaser that respects the crowd.', 'hit'],
    ['With a script this good, everyone looks taller.', 'good script'],
    ['{player} [walks|walk] in, and from then on the story has a center.', 'lead', 'played well'],
    [
      '{player} [is|are] on the screen for minutes and [gets|get] the line everyone quotes.',
      'small part',
      'played well',
    ],
    ['{player} [does|do] more with a voice than most do with a face.', 'voice', 'played well'],
    ['After a minute, you forget that {player} also [sings|sing].', 'by a singer', 'lead', 'played well'],
    ['Just one more episode, you say. Then it’s light outside.', 'Series'],
    ['The best thing on television this season, and it isn’t close.', 'Series'],
    ['Funny from the first scene, and kind to its fools.', 'Comedy'],
    ['The chase is worth the ticket. So is the silence after it.', 'Action', 'in theaters'],
    ['You’ll hold your breath, and only notice at the end.', 'Thriller'],
    ['Not a dry eye, and not one cheap trick.', 'Romance'],
    ['Big ideas, and people in it who are worth saving.', 'Science Fiction'],
    ['Drawn for children, written for whoever brings them.', 'Animation'],
    ['You’ll hum it on the stairs and all the way home.', 'Musical', 'in theaters'],
    ['A quiet drama that leaves a loud silence.', 'Drama'],
    ['A sequel that makes you like the first one even more.', 'sequel'],
    ['When ‘{song}’ starts, the whole room sits up.', 'with a song', 'in theaters'],
    ['{player} [has|have] put everything into this, money included. It was worth it.', 'own film'],
  ],
  mid: [
    ['An uneven film lifted by a committed cast.', 'Film'],
    ['Familiar material, performed with enough conviction to work.', 'led well'],
    ['The ambition is visible even when the execution slips.'],
    ['Good for a rainy Sunday, and there are worse things than rain.'],
    ['Twenty minutes shorter, and we’d talk about it for longer.', 'Film'],
    ['You’ve seen it all before, but rarely in such good light.', 'filmed'],
    ['The beginning makes a promise that the end forgets.'],
    ['It never bores, and it never surprises.'],
    ['{player} [gives|give] the script more than it gives back.', 'played well', 'weak script'],
    ['In the big scenes, {player} [looks|look] a little lost.', 'lead', 'played badly'],
    ['A strong script, played one size too small.', 'good script', 'lead', 'played badly'],
    ['{player} [has|have] one good scene. You’d like a second.', 'small part', 'played well'],
    ['A pleasant voice, {player}. Next time we’d like to see the face.', 'voice'],
    ['There’s a very good film hidden in this series.', 'Series'],
    ['Fine while you’re ironing, and you’ll iron a lot.', 'Series'],
    ['Every other joke lands, and there are plenty of them.', 'Comedy'],
    ['The explosions are on time. The dialogue arrives later.', 'Action'],
    ['You’ll guess how it ends, and stay to be sure.', 'Thriller'],
    ['You know from the start that they’ll end up together. It takes them a while.', 'Romance'],
    ['The future looks expensive, and a little empty.', 'Science Fiction'],
    ['The children will love it, and you’ll survive.', 'Animation'],
    ['Three good songs, and some talking in between.', 'Musical'],
    ['Everybody suffers beautifully, if a bit too long.', 'Drama'],
    ['The sequel does what sequels do.', 'sequel'],
    ['‘{song}’ stays with you longer than the plot.', 'with a song'],
    ['{player} paid for it and [is|are] in nearly every shot. It shows.', 'own film', 'filmed'],
  ],
  low: [
    ['A strained production that never finds a clear rhythm.'],
    ['The cast works hard, but the script gives them little room.', 'weak script'],
    ['Big intentions are buried under an unfocused production.'],
    ['The poster is the best thing about it.'],
    ['Long before the end, people were looking for their coats.', 'in theaters'],
    ['Somebody should have read it aloud, just once.', 'weak script'],
    ['First it’s loud, then it’s sad, then it’s over.'],
    ['I’ve forgotten most of it. I’m grateful for that.'],
    ['{player} [tries|try] everything, and all of it at once.', 'lead', 'played badly'],
    ['{player} [deserves|deserve] something better than this.', 'played well'],
    ['{player} [is|are] gone after a few minutes. I was jealous.', 'small part'],
    ['You can close your eyes and just listen to {player}. It helps.', 'voice', 'played well'],
    ['It sounds as if {player} had recorded it on the way to somewhere else.', 'voice', 'played badly'],
    ['I asked a colleague how it ends. He had stopped watching, too.', 'Series'],
    ['Two jokes, and both are in the trailer.', 'Comedy'],
    ['Everything explodes except the story.', 'Action'],
    ['You can see the twist from the parking lot.', 'Thriller', 'in theaters'],
    ['You’ll hope that they never find each other.', 'Romance'],
    ['The future deserves better.', 'Science Fiction'],
    ['Even the children asked when it would be over.', 'Animation'],
    ['The songs are short. That’s the good news.', 'Musical'],
    ['Everybody whispers, and nobody has anything to say.', 'Drama'],
    ['Nobody had asked for a sequel. Now we know why.', 'sequel'],
    ['‘{song}’ is a good song. Stay at home and play that.', 'with a song'],
    ['Rarely has anyone paid so much for so many close-ups of themselves.', 'own film', 'filmed'],
  ],
};
