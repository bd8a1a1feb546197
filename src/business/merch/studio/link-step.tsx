import { useState } from 'preact/hooks';
import { isReleased } from '../../../core/record/is-it-out';
import { inLanguage } from '../../../i18n/in-language';
import { drawn } from '../../../i18n/sentence';
import { Growing } from '../../../ui/growing';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { SongRow } from '../../../ui/song-row';
import { Tick } from '../../../ui/tick';
import { getMerchDemandSignals } from '../market/signals';
import { isLinked, linkOf, linkTo, type MusicKind, musicCatalog, unlink, type Work } from './catalogue';
import type { MerchDraft } from './draft';

/** The demand for a product that is linked to this music. */
const demandFor = (kind: MusicKind, work: Work): string =>
  drawn`${inLanguage(getMerchDemandSignals(linkOf(kind, work)).tone)} demand`;

/** The step in which the product is linked to music. */
export function LinkStep({ product }: { product: MerchDraft }) {
  const { linkedMusic, linkedMusicType } = product;
  const [kind, setKind] = useState<MusicKind>(
    () => linkedMusicType ?? (musicCatalog('album').length > 0 ? 'album' : 'song'),
  );
  const [query, setQuery] = useState('');
  const works = musicCatalog(kind);
  const found = works.filter(({ title }) => title.toLowerCase().includes(query.trim().toLowerCase()));
  return (
    <>
      <h2 class="title">Connect the drop</h2>
      <p class="mt-1 mb-4 text-ink-2">
        Link this merch to one of your songs or albums. Its music momentum affects merch demand.
      </p>
      <div class="card py-0">
        <SheetRow
          label="Current connection"
          value={
            linkedMusic
              ? `${linkedMusicType === 'album' ? 'Album' : 'Song'} · ${linkedMusic}`
              : 'No music linked'
          }
          line={linkedMusic && `Demand signal: ${getMerchDemandSignals(product).tone}`}
          trailing={
            linkedMusic && (
              <button type="button" class="finger font-[680] text-violet" onClick={unlink}>
                No music link
              </button>
            )
          }
        />
      </div>
      <div class="my-4 flex flex-col gap-3">
        <SegmentedTabs
          label="Your music"
          tabs={[
            ['album', 'Albums'],
            ['song', 'Songs'],
          ]}
          current={kind}
          onChange={setKind}
        />
        {works.length > 0 && (
          <SearchField
            label={kind === 'album' ? 'Find an album' : 'Find a song'}
            value={query}
            onInput={setQuery}
          />
        )}
      </div>
      {works.length === 0 && (
        <p class="text-ink-2">
          Nothing in this part of your catalog yet. You can still launch without a link.
        </p>
      )}
      <Growing onePhone={10}>
        {found.map((work) => (
          <SongRow
            key={`${kind} ${work.id}`}
            title={work.title}
            line={`${isReleased(work) ? 'Released' : 'Upcoming / draft'} · ${demandFor(kind, work)}`}
            cover={work.coverArt}
            isPressed={isLinked(product, kind, work)}
            trailing={<Tick isOn={isLinked(product, kind, work)} />}
            onClick={() => linkTo(kind, work)}
          />
        ))}
      </Growing>
    </>
  );
}
