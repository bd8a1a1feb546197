/*
 * Draws the table of music videos with two tabs for its order. The tabs write the choice to
 * videoOrder, useLive draws the page anew with it, and videoChart builds the list from the
 * catalogue's songs. The place shown is the row's position in that list plus one, so it follows
 * the chosen order and isn't a rank stored with the video.
 */
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { useLive } from '../../ui/use-live';
import { catalogue } from './catalogue';
import { videoChart } from './estimates';
import { Footnote, Headline, Table } from './pieces';
import css from './rirezaz.module.css';
import { videoOrder } from './way';

/**
 * `as const` keeps the ids as the literals 'trending' and 'latest'; as plain strings they wouldn't
 * fit the type of videoOrder.
 */
const TABS = [
  ['trending', 'Trending'],
  ['latest', 'Latest'],
] as const;

/** The player's music videos ranked among those of the industry. */
export function VideoChart() {
  const order = useLive(videoOrder);
  // Worked out at each render and not kept. The list can be empty, and then a line of text takes
  // the place of the table.
  const videos = videoChart(catalogue().songs, order);
  return (
    <>
      <Headline title={order === 'latest' ? 'Latest Music Videos' : 'Music Videos Trending Worldwide'}>
        In-game video chart · Week {formatNumber(state.week)}
      </Headline>
      <SegmentedTabs label="Order" tabs={TABS} current={order} onChange={videoOrder.set} />
      <div class="mt-3">
        {videos.length === 0 ? (
          <p class="py-8 text-center text-ink-2">No music videos yet.</p>
        ) : (
          <Table
            label="Music videos"
            heads={['Pos', 'Video', 'Views', inSense('Source', 'of a figure')]}
            rows={videos.map(({ id, title, artist, views, isMine }, place) => ({
              key: `${id} ${title}`,
              isMine,
              cells: [
                place + 1,
                <bdi key="video" class={css.title}>
                  {artist} — {title}
                </bdi>,
                formatNumber(views),
                isMine ? 'Your video' : 'NPC estimate',
              ],
            }))}
          />
        )}
      </div>
      <Footnote>
        Your video views are saved game totals. Rival video reach is an estimate, not a live VidTube feed.
      </Footnote>
    </>
  );
}
