/*
 * Offers the ways to promote an album before its release, and below them the results gathered so
 * far. Each tile passes the album's id to another screen, so the promotion itself is carried out
 * elsewhere. Paid actions carry an obstacle, worked out by whyNotPay on each drawing, and the
 * pre-save campaign loses both its obstacle and its action once it is paid for.
 */
import { whyNotPay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import type { Project } from '../../core/record/project';
import { sentence } from '../../i18n/sentence';
import { ActionTiles, type TileAction } from '../../ui/action-tiles';
import { FigureTile } from '../../ui/figure-tile';
import { Section } from '../../ui/section';
import { PRESS_RUN } from '../promotion/rollout/before-release';
import { hasCampaign, isPaidFor, PRESAVE_CAMPAIGN } from '../release/album/pre-saves';
import { albumFilm } from './next-moves';
import type { SectionProps } from './section-props';

/** Promotion before the release. */
export function Promotion({ album }: SectionProps) {
  const { id, albumTeaserCount } = album;
  const hasPreSaves = isPaidFor(album);
  const actions: TileAction[] = [
    {
      icon: 'bullhorn',
      name: 'Album announcement',
      line: 'Unlimited',
      run: () => open('openAlbumAnnouncementStudio', { id }),
    },
    {
      icon: 'list-check',
      name: 'Tease tracklist',
      line: 'Unlimited',
      run: () => open('albumTeaseTracklist', { id }),
    },
    {
      icon: 'newspaper',
      name: 'Press run',
      line: 'Unlimited · $5K',
      obstacle: whyNotPay(PRESS_RUN),
      // The price in the line above is fixed text, while the obstacle is worked out from
      // PRESS_RUN, so a new price has to be entered in both places.
      run: () => open('albumPressRun', { id }),
    },
    {
      icon: 'bookmark',
      name: 'Pre-save campaign',
      line: preSavesOf(album),
      obstacle: hasPreSaves ? null : whyNotPay(PRESAVE_CAMPAIGN),
      run: hasPreSaves ? undefined : () => open('albumPresavesCampaign', { id }),
    },
    {
      icon: 'clapperboard',
      name: 'Album teaser video',
      line: teasersOf(albumTeaserCount),
      run: () => open('openAlbumTeaserVideo', { id }),
    },
    albumFilm(album, 'Create a visual project'),
  ];
  return (
    <Section label="Build momentum" title="Promotion">
      <ActionTiles actions={actions} chevrons />
      <Gathered album={album} />
    </Section>
  );
}

/**
 * A running campaign is checked before the payment, because a campaign can be paid for while the
 * album has no release date yet. Swapping the checks could show an active campaign as still
 * waiting.
 */
function preSavesOf(album: Project): string {
  if (hasCampaign(album)) return 'Campaign active';
  return isPaidFor(album) ? 'Paid · waits for a release date' : 'Build first-week saves · $3K';
}

/**
 * A missing count is treated as 0 and gives the invitation. A count of 1 has its own singular
 * wording, and 3 gives "3 teasers created".
 */
function teasersOf(count = 0): string {
  if (count > 1) return sentence`${count} teasers created`;
  return count === 1 ? '1 teaser created' : 'Create a timed VidTube trailer';
}

/** The results of this promotion so far. */
function Gathered({ album: { presaveCount, albumSocialDemand, promoHype } }: Pick<SectionProps, 'album'>) {
  // The row is hidden while the three figures are zero or missing. As soon as one of them has a
  // value, all three tiles appear.
  if (!(presaveCount || albumSocialDemand || promoHype)) return null;
  return (
    <div class="mt-2 grid grid-cols-3 gap-2">
      <FigureTile label="Pre-saves" figure={formatCompact(presaveCount)} />
      <FigureTile label="Demand" figure={formatCompact(albumSocialDemand)} />
      <FigureTile label="Hype" figure={formatCompact(promoHype)} />
    </div>
  );
}
