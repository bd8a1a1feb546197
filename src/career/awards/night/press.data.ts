import { said } from '../../../data/names';

/** Headlines about the player's evening, by result. `{show}` includes its article. */
export const HEADLINES = {
  many: said`
    {player} [DOMINATES|DOMINATE] {show}. {wins} wins in one night — historic.
    CLEAN SWEEP: {player} [takes|take] home {wins} awards at {show}.
    {wins} trophies, one pair of hands. {player} needed help getting to the car after {show}.
    They kept calling the same name at {show}: {player}, {wins} times.
    {show} will be remembered as {player}'s night. {wins} awards, and hardly any left for the others.
    By the end even the orchestra knew the walk-on music. {player} [wins|win] {wins} at {show}.`,
  some: said`
    {player} [wins|win] {awards} at {show}.
    Big night for {player} at {show} — {winsInWords}!
    {player} [leaves|leave] {show} with {awards} and no free hand for the door.
    The envelope said {player}. {awards} from {show}, and a very quiet ride home.
    {player} [goes|go] home from {show} with {awards} on the passenger seat.
    It was {player}'s turn at {show}: {awards}.`,
  none: said`
    {player} [was|were] nominated {nominated}x at {show} but went home empty-handed.
    So close — {player} came up short at {show} this year.
    {player} clapped for everyone else at {show}, and meant most of it.
    Other names were in the envelopes. {player} [leaves|leave] {show} with a nomination and a free meal.
    {player} had a speech ready for {show}. It will keep.
    Not this time: {player} [stays|stay] seated at {show}.`,
  guest: said`
    {player} attended {show}. No nominations this year.
    {player} sat in row {row} at {show} and took notes.
    {player} saw every award at {show} go to someone else. Next year, perhaps.
    No envelope had a chance of saying {player}, who came to {show} all the same.
    {player} [was|were] seen applauding at {show}. Somebody has to.
    No speech to learn and no envelope to fear: {player} had an easy night at {show}.`,
};

/** Posts by the show about an award for the player. */
export const WINS = said`
  {name} — {category}: @{handle} wins. Incredible night.
  WINNER: {player} [takes|take] home {category} at {show}. What a moment.
  @{handle} just won {category} at the {short}. The acceptance speech had the room.
  {category} goes to @{handle}. Listen to that hall.
  And the name in the envelope was… {player}. {category}, everyone.
  {player}. {category}. The whole balcony is on its feet.
  That's {category} for @{handle}. We had to ask the band to stop and start again.
  {category} has an owner for the next twelve months: {player}.
  Five names, one envelope, @{handle}. {category} is decided.
  There was a pause, and then there was {player}. {category} at {show}.
  Backstage with {category} in both hands: @{handle}.
  {player} [is|are] on the stage for {category} and [has|have] forgotten every word of the speech.
  New on {player}'s shelf: {category}.
  The vote wasn't even close. {category}: @{handle}.
  {category}? {player}. Next question.
  @{handle} hugged three strangers on the way up. {category} does that.
  It says {player} on the card and soon on the plate. {category}.
  Someone get @{handle} a glass of water. {category}!`;

export const RECAPS = said`
  A night music will never forget.
  The cleaners found eleven single shoes and one speech.
  Thank you to everyone who sang, waited and clapped.
  The lights are off. The arguments begin.
  Same place, next year. Bring tissues.
  If you cried during the last song, you were not alone.`;

/** Posts by the show about other winners. `{artist}` has really won. */
export const CONGRATULATIONS = said`
  Congratulations to {artist} for taking home the big award tonight! What a performance! 🎤
  {category}: {artist}. The hall knew a second before the card did. 🏆
  {artist} came with a speech and needed it. {category} 🏆
  All the flowers to {artist}, who [goes|go] home with {category}. 💐
  {artist} won {category} tonight and thanked a bus driver. We love this job. 🎤
  The first envelope said {artist}, and the night never calmed down. 🏆`;

/** News before the ceremony. */
export const TONIGHT = said`
  The stars are gathering for the biggest night in music.
  The carpet is down, the cameras are up, and nobody has eaten since noon.
  Every hotel within a mile is full of people who are "only here to clap".
  The envelopes are sealed. Two people know what is in them, and they aren't talking.
  Outside, the first fans have been waiting since the morning. Inside, someone is still tuning a piano.
  Speeches are limited to forty-five seconds. Nobody has ever kept to it.
  The seating plan was changed four times. Two people still aren't speaking.
  The trophies have been polished, and one of them has been dropped.
  Somebody wrote a speech on the back of a parking ticket. It may be needed.
  The band has learned every walk-on song and hopes for the short ones.
  Taxis are scarce tonight, and so are spare tickets.
  The red carpet is being vacuumed for the third time.
  The hosts have new jokes. The lawyers have read them.
  Half the industry is at the hairdresser's. The other half is stuck in traffic.
  The rehearsal took an hour longer than the show will.`;

/** News after the ceremony: the main winner and some others. */
export const AFTERWARDS = said`
  The hall stood up for it.
  There were tears, some of them in the front row.
  The speech ran long, and nobody minded.
  The after-party was still going when this was written.
  It was close, people who count such things say.
  If anyone predicted it, they kept it to themselves.
  Nobody in the hall was sitting by then.
  The applause outlasted the broadcast.
  The envelope took longer to open than the speech to give.
  The other nominees clapped, and the cameras looked closely.
  The balcony had been chanting the name since the doors opened.
  The orchestra was told to stop the speech, and didn't.
  Several jurors were seen nodding.
  The trophy is heavier than it looks, we are told.
  Bets had been placed on it, and some were lost.
  There was a second of silence, and then there was none.
  Eleven people were thanked, and one was forgotten. She was watching.
  Backstage, somebody had already put the champagne on ice.`;
