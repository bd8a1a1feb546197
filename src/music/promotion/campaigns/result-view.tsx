/*
 * Shows what a campaign has achieved right after its launch. ResultView gets just an id and looks
 * the campaign up, so the campaign has to be stored before this view opens. FirstWave then draws
 * the level, the main figures and a row for each app that brought views. Snippets and dances share
 * the layout and differ in the words and in the figure they gained.
 */
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { WorkPage } from '../../../ui/work-page';
import { allCampaigns, type Campaign } from './all-campaigns';
import { APPS } from './audience';
import css from './campaigns.module.css';
import { APP_LOOK, AppMark, HubButton, TIER_COLOURS } from './pieces';

/** The first results of a campaign that has just started. */
export function ResultView({ id }: { id: string }) {
  // Looks the campaign up at each drawing instead of taking it as a prop. An unknown id gives the
  // empty state, so the code below can rely on a campaign.
  const campaign = allCampaigns().find((each) => each.id === id);
  if (!campaign) return <EmptyState icon="chart-column" title="No campaigns yet." />;
  // The label can be empty. The title then falls back to a general one, and FirstWave does the
  // same with its own word.
  const { songId, tierLabel, type } = campaign;
  return (
    <WorkPage
      isResult
      title={tierLabel || 'CAMPAIGN LIVE'}
      line={type === 'dance' ? 'Challenge launched' : 'Snippet posted'}
      trailing={<HubButton />}
      actions={[{ name: 'BACK TO SONG', run: () => open('showSongDetails', { id: songId }), isMain: true }]}
    >
      <FirstWave campaign={campaign} />
    </WorkPage>
  );
}

function FirstWave({ campaign }: { campaign: Campaign }) {
  const { type, tier, tierLabel, totalViews, score, platforms } = campaign;
  const isDance = type === 'dance';
  // Keeps the order of APPS and drops the apps without views. The number of platforms and the rows
  // both come from this list, so they agree. It also protects the bars below, which divide by the
  // total: a row exists only if its app has views. With 6,000 of 10,000 views, an app's bar is
  // filled to 0.6.
  const apps = APPS.filter((app) => platforms[app] > 0);
  // Creators who used the dance, or listeners who pre-saved the song. The sentence and the middle
  // tile both show this number, so they follow the same test of the type.
  const gained = isDance ? campaign.uses : campaign.preSaves;
  return (
    <>
      <section class={css.moment} style={{ '--heat': TIER_COLOURS[tier] ?? TIER_COLOURS.quiet }}>
        <span class={css.mark}>
          <Icon name={isDance ? 'child-reaching' : 'bolt'} />
        </span>
        <p class="label mt-5" style={{ color: 'var(--heat)' }}>
          {tierLabel || inSense('LIVE', 'a campaign')}
        </p>
        <h2 class="mt-2 w-full">
          <Figure size={44}>{`${formatCompact(totalViews)} views`}</Figure>
        </h2>
        <p class="mt-3 max-w-[280px] text-balance text-[14px] text-ink-2">
          {isDance
            ? sentence`${formatCompact(gained)} creators joined the first wave.`
            : sentence`${formatCompact(gained)} pre-saves were created without adding streams before release.`}
        </p>
      </section>
      <div class="grid grid-cols-3 gap-2">
        <FigureTile label="Viral score" figure={score} />
        <FigureTile label={isDance ? 'Uses' : 'Pre-saves'} figure={formatCompact(gained)} />
        <FigureTile label="Platforms used" figure={apps.length} />
      </div>
      <ul class="card mt-3 px-3.5 py-1">
        {apps.map((app) => (
          <li key={app} class="flex items-center gap-3 border-line py-3 not-last:border-b">
            <AppMark app={app} />
            <span class="min-w-0 flex-1">
              <span class="flex items-baseline justify-between gap-2">
                <b class="font-[640]">{APP_LOOK[app].name}</b>
                <b class="figure text-[15px]">{formatCompact(platforms[app])}</b>
              </span>
              <span class="small block">Published successfully</span>
              <ProgressBar class="mt-2" value={platforms[app] / totalViews} />
            </span>
          </li>
        ))}
      </ul>
    </>
  );
}
