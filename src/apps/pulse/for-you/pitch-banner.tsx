import { chanceText } from '../../../common/likely';
import { open } from '../../../core/page';
import { textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Cover } from '../../../ui/cover';
import { RowText } from '../../../ui/row-text';
import { chanceOn } from '../pitch/odds';
import { isPulseListening } from '../pitch/pitch';
import { goodPitch } from '../pitch/worth-pitching';
import css from './for-you.module.css';

/** The way onto a playlist. If the curators would like a new song, it is named. */
export function PitchBanner() {
  const pitch = goodPitch();
  const [title, line] = pitch
    ? [
        sentence`Pitch “${pitch.song.title}”`,
        sentence`${pitch.playlist.name} would take it: ${chanceText(chanceOn(pitch.playlist, pitch.song))}`,
      ]
    : [
        'Get On A Playlist',
        isPulseListening()
          ? 'Pitch your music to Pulse curators for a chance to blow up'
          : 'Pulse listens again next week',
      ];
  return (
    <div class={css.pitch}>
      {pitch && <Cover src={pitch.song.coverArt} size={64} radius={0} />}
      <RowText onClick={() => open('openPulsePitchModal', { songId: pitch?.song.id })}>
        <b dir="auto" class="break-words">
          {textOrName(title)}
        </b>
        <span class="mt-1 block font-[600] text-[13px] leading-snug">{line}</span>
      </RowText>
      <span class={css.now}>Pitch Now</span>
    </div>
  );
}
