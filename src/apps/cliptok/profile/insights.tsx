/*
 * Shows in a card how one posted clip has done and which choices it was made with. The caller
 * hands over the clip, and nothing here changes it. The button leaves the card to play that clip.
 */
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import type { ClipTokVideo } from '../../../core/record/social';
import { inSense } from '../../../i18n/in-language';
import { closeModal } from '../../../shell/overlays/modal';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { InCard, showCard } from '../pieces/app-page';

export const openClipInsights = (clip: ClipTokVideo): void =>
  showCard('ClipTok Insights', Insights, { clip });

/**
 * A figure that a clip doesn't have leaves its tile empty, while 0 is a real result and is
 * printed.
 */
const figure = (value: number | undefined): string => (value === undefined ? '' : formatCompact(value));

function Insights({ clip }: { clip: ClipTokVideo }) {
  // These two fall back to 0, so the tile reads "0%" and not "undefined%". The other four have no
  // fallback, because `figure` deals with a missing value.
  const { views, likes, comments, shares, engagement = 0, followerGain = 0 } = clip;
  const watch = () => {
    // The card goes first, so that it doesn't lie over the clip.
    closeModal();
    open('openClip', { id: clip.id });
  };
  // `||` also replaces empty values and not just missing ones: a duration of 0 is shown as 15s.
  return (
    <InCard>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Views" figure={figure(views)} />
        <FigureTile label="Likes" figure={figure(likes)} />
        <FigureTile label="Comments" figure={figure(comments)} />
        <FigureTile label="Shares" figure={figure(shares)} />
        <FigureTile label="Engagement" figure={`${engagement}%`} note="On its first day" />
        <FigureTile label="Followers gained" figure={figure(followerGain)} note="On its first day" />
      </div>
      <div class="rounded-tile bg-riser px-4 py-3">
        <b class="block font-[680]">
          {inSense(clip.concept || 'Performance', 'of a clip')} · {clip.duration || 15}s ·{' '}
          {clip.visualStyle || 'Raw'}
        </b>
        <span dir="auto" class="small block">
          {clip.sound || 'Original Sound'}
        </span>
      </div>
      <PlainButton icon="play" onClick={watch}>
        Watch clip
      </PlainButton>
    </InCard>
  );
}
