import { formatCompact, formatMoney } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { hostPicture } from '../../../data/pictures';
import { RADIO_STATIONS, type RadioStation } from '../../../data/radio-stations';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { SheetRow } from '../../../ui/sheet-row';
import { isPlayedBy, whatWouldEnd } from '../radio/on-air';
import { pitchCooldown } from '../radio/pitch';
import { cvtPitchSpecificAlbumTrack } from './pitch-track';

/** Lets the player choose a radio station for the song. */
export const StationChoice = ({ song }: { song: Song }) => (
  <>
    <p class="text-[14px]">
      Choose a station. Track quality, DJ relationship and label support affect the decision. Each station
      keeps its normal six-week cooldown.
    </p>
    <p class="mt-2 text-[14px] text-gold empty:hidden">{whatWouldEnd(song)}</p>
    <div class="mt-2 text-ink">
      {RADIO_STATIONS.map((station) => {
        const closed = whyClosed(station, song);
        return (
          <SheetRow
            key={station.id}
            picture={<Avatar name={station.dj} picture={hostPicture(station.id)} size={44} />}
            value={station.name}
            line={`${inSense(station.genre, 'radio')} · ${closed ?? formatMoney(station.cost)}`}
            disabled={closed !== null}
            onClick={() => cvtPitchSpecificAlbumTrack(station.id, song.id)}
          />
        );
      })}
    </div>
  </>
);

function whyClosed(station: RadioStation, song: Song): string | null {
  if (isPlayedBy(song, station)) return 'Already on air';
  if (state.buzz < station.reqBuzz) return sentence`${formatCompact(station.reqBuzz)} buzz required`;
  const weeks = pitchCooldown(station);
  return weeks > 0 ? `${weeks}w cooldown` : null;
}
