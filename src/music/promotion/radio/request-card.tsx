/*
 * Offers a listener request for one song, with its price and streams, and runs it on a yes. The
 * song is looked up on each render and may be gone. Then the card still shows, and a yes only
 * closes it and opens the On Air tab.
 */
import { roughly } from '../../../common/likely';
import { formatMoney } from '../../../core/format';
import type { RadioStation } from '../../../data/radio-stations';
import { closeModal } from '../../../shell/overlays/modal';
import { livingSong } from '../../catalog/find';
import { addsWeek, executeListenerBoost, requestPrice, requestStreams } from './listener-request';
import { Decision, Notice } from './pieces';
import { switchRadioTab } from './tuned-in';

/** A street team offers to call the station for the player. */
export function RequestCard({ station, id }: { station: RadioStation; id: number }) {
  const song = livingSong(id);
  const activate = () => {
    // Throws if the same boost has already been run. The lines below are skipped then, so the card
    // stays open and the tab doesn't change.
    if (song) executeListenerBoost(song, station);
    closeModal();
    switchRadioTab('airplay');
  };
  return (
    <>
      <Notice icon="phone-volume" colour={station.accent} title="Flood the Phone Lines">
        Pay a street team to call in listener requests, pushing your song into heavier rotation this week and
        extending airtime by 1 week.
        <p class="figure mt-5 text-[28px] text-ink">{formatMoney(requestPrice(station).cash)}</p>
        <p class="mt-2 font-[640] text-up">{`+${roughly(requestStreams(station))} streams`}</p>
        <p class="small mt-2">One-time boost — applied immediately</p>
        {song && !addsWeek(song) && (
          <p class="small mt-2 text-gold">
            The song's rotation is at its longest, so it can't get the extra week now. Next week, it can.
          </p>
        )}
      </Notice>
      <Decision no="Cancel" yes="Activate" onYes={activate} />
    </>
  );
}
