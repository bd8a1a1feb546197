import { open } from '../../core/page';
import { ActionTiles, type TileAction } from '../../ui/action-tiles';
import { Section } from '../../ui/section';
import { albumFilm } from './next-moves';
import type { SectionProps } from './section-props';

/** What can be done so that people wait for it. */
export function Promotion({ album }: SectionProps) {
  const { id, promoSettings, albumTeaserCount } = album;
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
      run: () => open('albumPressRun', { id }),
    },
    {
      icon: 'bookmark',
      name: 'Pre-save campaign',
      line: promoSettings.presaves ? 'Campaign active' : 'Build first-week saves · $3K',
      run: promoSettings.presaves ? undefined : () => open('albumPresavesCampaign', { id }),
    },
    {
      icon: 'clapperboard',
      name: 'Album teaser video',
      line: albumTeaserCount ? `${albumTeaserCount} teaser created` : 'Create a timed VidTube trailer',
      run: () => open('openAlbumTeaserVideo', { id }),
    },
    albumFilm(album, 'Create a visual project'),
  ];
  return (
    <Section label="Build momentum" title="Promotion">
      <ActionTiles actions={actions} />
    </Section>
  );
}
