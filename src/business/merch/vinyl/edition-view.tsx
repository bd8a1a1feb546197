/*
 * Shows one record from the store, and opens the cards that repress it or upload its exclusive
 * tracks. The page and both cards take an id and look the edition up again when they render, so
 * they work on what the store holds and can cope with a record that is gone. Pressing and
 * uploading are done by other modules; the cards here pass on the choice and then close.
 */
import { counted } from '../../../common/counted';
import { formatCompact, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { MerchItem, VinylEntry } from '../../../core/record/merch';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Page } from '../../../ui/page';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { inWholeDollars } from '../money';
import { DiscPreview } from './disc-preview';
import { albumOf, type Edition, editionWith } from './editions';
import { BATCHES, repressPrice, vinylRepress } from './press';
import { MARKS } from './sides';
import { isWaiting, vinylReleaseExclusive, waysOf } from './upload';
import css from './vinyl.module.css';
import { pressAnother } from './visit';

/** The life of a record: its sales, its tracks, and the next pressing. */
export function EditionView({ id }: { id: MerchItem['id'] }) {
  const item = editionWith(id);
  // The id may belong to a record that has left the store. Everything below relies on the edition
  // being there, so the page ends here with a notice.
  if (!item) {
    return (
      <>
        <ScreenHeader title="Vinyl edition" />
        <EmptyState icon="record-vinyl" title="This record is no longer in your store" />
      </>
    );
  }
  // The album can be missing while its record is still for sale. The header then shows a general
  // line and the cover has one source less.
  const album = albumOf(item);
  const { vinylData, name, designImg, vinylColor } = item;
  // The item's own picture comes first, then the one kept with the vinyl data, then the album's.
  // Null is passed on when there is none.
  const cover = designImg ?? vinylData.coverArt ?? album?.coverArt ?? null;
  return (
    <Page
      title={<bdi>{vinylData.editionName || name}</bdi>}
      line={album ? <bdi>{album.title}</bdi> : 'Vinyl edition'}
    >
      <DiscPreview
        type={vinylData.editionType ?? 'Standard Black'}
        colour={vinylData.discColor ?? vinylColor}
        cover={cover}
        name={name}
        editionNumber={vinylData.editionNumber}
      />
      <Status item={item} cover={cover} />
      <Figures item={item} />
      <Tracklist item={item} />
      <Inventory item={item} />
    </Page>
  );
}

/**
 * Weeks to go never fall below zero: a missing count or one of -1 both read "0 wk". A record
 * without a pressing number counts as pressing 1.
 */
const Status = ({ item, cover }: { item: Edition; cover: string | null }) => (
  <section class="card flex items-center gap-4">
    <Cover src={cover} size={72} radius={4} />
    <div class="min-w-0">
      <Pill>
        {item.status === 'preorder' ? `Pre-order · ${Math.max(0, item.releaseIn ?? 0)} wk` : 'Available now'}
      </Pill>
      <h2 class="title mt-1.5">{item.vinylData.editionType || 'Vinyl'}</h2>
      <p class="small">
        {sentence`Pressing #${item.vinylData.pressingNumber || 1} · ${formatNumber(count(item.stock))} copies remaining`}
      </p>
    </div>
  </section>
);

function Figures({ item }: { item: Edition }) {
  const { vinylData, revenue, preorders, resellValue, price } = item;
  // Manufacturing is the one cost taken off here. Revenue of 9,000 against 12,000 spent on
  // pressing gives -3,000 and the tone for a loss; exactly zero gets the tone for a gain.
  const profit = revenue - count(vinylData.totalManufacturingCost);
  // A debut of zero looks the same as one that isn't known yet: both show a dash.
  const debut = vinylData.firstWeekSales ? formatCompact(vinylData.firstWeekSales) : '—';
  // Label, figure, note and an optional tone. Profit is the row that sets a tone, and the labels
  // serve as keys, so they must stay different from one another. A collector value of zero or none
  // falls back to the price.
  const figures = [
    ['Official debut', debut, 'First sales week'],
    ['Total sold', formatCompact(count(vinylData.totalUnits)), 'Certification units'],
    ['Revenue', inWholeDollars(revenue), 'Gross physical income'],
    ['Profit', inWholeDollars(profit), 'After manufacturing', profit < 0 ? 'text-down' : 'text-up'],
    ['Pre-orders', formatCompact(count(preorders)), 'Current reservations'],
    ['Collector value', inWholeDollars(resellValue || price), 'Player receives no resale cut'],
  ] as const;
  return (
    <>
      <SectionTitle title="Physical analytics" />
      <div class="grid grid-cols-2 gap-2">
        {figures.map(([label, figure, note, tone]) => (
          <FigureTile key={label} label={label} figure={figure} note={note} tone={tone} />
        ))}
      </div>
    </>
  );
}

/**
 * A record without stored entries gives an empty list, so the section shows its title alone.
 */
function Tracklist({ item }: { item: Edition }) {
  const { entries = [] } = item.vinylData;
  // A set keeps the order in which values first appear, so entries on A, A, B, B give the sides A
  // and B. The order of the entries therefore decides which side is on top.
  const sides = [...new Set(entries.map(({ side }) => side))];
  // Counted over all sides, since the note below the tracklist speaks for the whole record.
  const waiting = entries.filter(isWaiting).length;
  return (
    <>
      <SectionTitle title="Physical tracklist" />
      {sides.map((side) => {
        // The filter keeps the order of the entries, and the number beside a track is its place in
        // this shorter list. The third entry of a record becomes track 1 if it is the first on
        // side B.
        const own = entries.filter((entry) => entry.side === side);
        return (
          <section key={side} class={css.side}>
            <h3 class="flex justify-between pb-2 font-[700]">
              Side {side} <span class="small">{counted(own.length, 'track')}</span>
            </h3>
            {own.map((entry, place) => (
              <Track key={entry.key} item={item} entry={entry} place={place + 1} />
            ))}
          </section>
        );
      })}
      {waiting > 0 && (
        <section class="card mt-4">
          <p class="label">Release from the vault</p>
          <h2 class="title mt-1">
            {waiting === 1 ? '1 physical exclusive' : `${waiting} physical exclusives`}
          </h2>
          <p class="small mt-1">
            Upload them whenever you want as a single, deluxe addition, bonus EP, anniversary edition or
            streaming-only release.
          </p>
        </section>
      )}
    </>
  );
}

/**
 * Once a track has a digital release, the strategy of that release replaces the mark of its kind.
 * The upload card gets the key of the entry, not the entry itself.
 */
const Track = ({ item, entry, place }: { item: Edition; entry: VinylEntry; place: number }) => (
  <div class="flex min-h-12 items-center gap-3 border-line border-t py-1.5">
    <span class="small w-4">{place}</span>
    <span class="min-w-0 flex-1">
      <span dir="auto" class="block truncate text-[14px]">
        {entry.title}
      </span>
      <span class={`text-ink-3 ${css.mark}`}>
        {entry.digitalRelease ? `DIGITAL · ${entry.digitalRelease.strategy}` : MARKS[entry.kind]}
      </span>
    </span>
    {isWaiting(entry) && (
      <Pill
        icon="cloud-arrow-up"
        onClick={() => showModal(`Upload ${entry.title}`, UploadCard, { id: item.id, track: entry.key })}
      >
        Upload
      </Pill>
    )}
  </div>
);

function Inventory({ item }: { item: Edition }) {
  // Another edition needs an album to start from, so that button goes when the album can't be
  // found. A repress needs just the record and stays.
  const album = albumOf(item);
  return (
    <>
      <SectionTitle title="Inventory" />
      <p class="small mb-3">
        Repressing creates a new numbered manufacturing batch while preserving the original first-pressing
        history and collector value.
      </p>
      <div class="grid gap-2">
        <PlainButton onClick={() => showModal('Restock / Repress', RepressCard, { id: item.id })}>
          Restock / repress
        </PlainButton>
        {album && (
          <PlainButton onClick={() => pressAnother(album.id)}>Create a different edition</PlainButton>
        )}
      </div>
    </>
  );
}

/**
 * The price on a button and the pressing it starts use the same edition and number of copies, so
 * the two must be changed together.
 */
function RepressCard({ id }: { id: MerchItem['id'] }) {
  const item = editionWith(id);
  if (!item) return null;
  return (
    <>
      <p class="text-ink-2">
        Choose a new manufacturing batch. Original first-pressing records remain unchanged.
      </p>
      <div class="mt-4 grid gap-2">
        {BATCHES.map((copies) => (
          <PlainButton
            key={copies}
            price={inWholeDollars(repressPrice(item, copies).cash)}
            onClick={() => {
              // Pressing comes before closing. If it throws, the card stays open and the player
              // can choose another batch.
              vinylRepress(item, copies);
              closeModal();
            }}
          >
            {sentence`${formatNumber(copies)} copies`}
          </PlainButton>
        ))}
      </div>
    </>
  );
}

/**
 * The id in the props is the edition's, so the id of a way to release is renamed to strategy
 * inside the list. The ways are worked out for this edition.
 */
function UploadCard({ id, track }: { id: MerchItem['id']; track: VinylEntry['key'] }) {
  const item = editionWith(id);
  if (!item) return null;
  return (
    <>
      <p class="text-ink-2">
        The track will begin receiving normal streams, charts, earnings and certifications from this game
        week.
      </p>
      <div class="mt-4 grid gap-2">
        {waysOf(item).map(({ id: strategy, name, line }) => (
          <SheetRow
            key={strategy}
            value={name}
            line={line}
            onClick={() => {
              // The same order as for a repress: the card closes after the upload has gone through
              // without an error.
              vinylReleaseExclusive(item, track, strategy);
              closeModal();
            }}
          />
        ))}
      </div>
    </>
  );
}
