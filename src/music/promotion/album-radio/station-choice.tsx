/*
 * Lists the radio stations for one song and pitches the song to the station that is tapped. Each
 * row shows either the price of a pitch or the reason why the station is closed, and a closed
 * station can't be tapped. The reason is worked out anew at each drawing from the current buzz and
 * the cooldown.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { hostPicture } from '../../../data/pictures';
import { RADIO_STATIONS, type RadioStation } from '../../../data/radio-stations';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { Avatar } from '../../../ui/avatar';
import { SheetRow } from '../../../ui/sheet-row';
import { cvtPitchSpecificAlbumTrack, pitchCooldown } from '../radio/pitch';

/** Lets the player choose a radio station for the song. */
export const StationChoice = ({ song }: { song: Song }) => (
  <>
    <p class="text-[14px]">
      Choose a station. Track quality, DJ relationship and label support affect the decision. Each station
      keeps its normal six-week cooldown.
    </p>
    <div class="mt-2 text-ink">
      {RADIO_STATIONS.map((station) => {
        const closed = whyClosed(station);
        return (
          <SheetRow
            key={station.id}
            icon="tower-broadcast"
            colour={station.accent}
            value={station.name}
            line={`${inSense(station.genre, 'radio')} · ${closed ?? formatMoney(station.cost)}`}
            trailing={<Avatar name={station.dj} picture={hostPicture(station.id)} size={36} />}
            disabled={closed !== null}
            onClick={() => cvtPitchSpecificAlbumTrack(station.id, song.id)}
          />
        );
      })}
    </div>
  </>
);

/**
 * Null means that the station is open. Missing buzz is named before a cooldown, so a station with
 * both shows only the buzz it requires.
 */
function whyClosed(station: RadioStation): string | null {
  if (state.buzz < station.reqBuzz) return sentence`${formatCompact(station.reqBuzz)} buzz required`;
  const weeks = pitchCooldown(station);
  // With 3 weeks left this gives “3w cooldown”.
  return weeks > 0 ? `${weeks}w cooldown` : null;
}
