/*
 * Shows what promotion has done for a released song: the hype it came out with, the streams its
 * pushes have brought, and a row for each push in its list. All of it is read from the song and
 * the current week, and nothing is changed here. The tiles and the list appear independently, so a
 * song without hype, result or pushes shows nothing at all.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import type { DiscoveryPush } from '../../../core/record/song-promotion';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { FactTile } from '../../../ui/fact-tile';
import { SheetRow } from '../../../ui/sheet-row';
import { streamsOfPush } from '../post-release-push';

/** What promotion has brought a released song, and what is still to come. */
export function PromotionResults({ song }: { song: Song }) {
  // queuePostReleasePromo merges pushes of the same type and week, which makes type and startWeek
  // together a unique key for the rows below.
  const { pushResult, postReleaseCampaigns: pushes } = song;
  const hype = count(song.hypeAtRelease);
  return (
    <>
      {(hype > 0 || pushResult) && (
        <div class="mt-2 grid grid-cols-2 gap-2">
          {hype > 0 && (
            <FactTile label="Hype at release" figure={formatCompact(hype)} note="Helped its first week" />
          )}
          {pushResult && (
            <FactTile
              label="From promotion"
              figure={`+${formatCompact(pushResult.total)}`}
              tone="up"
              note={sentence`streams, ${formatCompact(pushResult.streams)} of them in week ${pushResult.week}`}
            />
          )}
        </div>
      )}
      {pushes.length > 0 && (
        <div class="card mt-2 py-1">
          {pushes.map((push) => (
            <UnderWay key={`${push.type} ${push.startWeek}`} song={song} push={push} />
          ))}
        </div>
      )}
    </>
  );
}

/**
 * Keyed by the type that a push was queued with, so these strings must match those given to
 * queuePostReleasePromo.
 */
const KINDS: Partial<Record<string, { icon: string; name: string }>> = {
  interview: { icon: 'satellite-dish', name: 'Media interview' },
  blog: { icon: 'star', name: 'Press reviews' },
  concert: { icon: 'ticket', name: 'Live performance' },
  influencer: { icon: 'user-group', name: 'Influencers' },
  clip: { icon: 'clapperboard', name: 'ClipTok clip' },
  manager: { icon: 'briefcase', name: 'Management' },
  'clip campaign': { icon: 'clapperboard', name: 'ClipTok campaign' },
  video: { icon: 'video', name: 'Music video' },
};

function UnderWay({ song, push }: { song: Song; push: DiscoveryPush }) {
  // A push queued in week 12 shows three weeks in weeks 12 and 13, two in week 14 and one in week
  // 15. The cap of 3 matters in the week of queuing, when the sum gives 4.
  const { type, startWeek, actions } = push;
  // A type without an entry still gets a row, with a bullhorn and the type itself as its name.
  const { icon, name } = KINDS[type] ?? { icon: 'bullhorn', name: type };
  // It works for three weeks, beginning with the next one.
  const weeksLeft = Math.min(3, startWeek + 4 - state.week);
  return (
    <SheetRow
      icon={icon}
      value={actions > 1 ? `${name} × ${actions}` : name}
      line={
        weeksLeft > 1
          ? sentence`Brings streams for ${weeksLeft} more weeks`
          : 'Brings streams for one more week'
      }
      trailing={
        <>
          <span class="text-up">+{formatCompact(streamsOfPush(song, push))}</span>
          <span class="small block font-normal">streams (est.)</span>
        </>
      }
    />
  );
}
