import { useState } from 'preact/hooks';
import { toPay } from '../../../common/price';
import { formatMoney, formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { MerchItem, VinylEntry } from '../../../core/record/merch';
import { whyNot } from '../../../core/refusal';
import { counted } from '../../../music/catalog/counted';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { Chip } from '../../../ui/chip';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { Pill } from '../../../ui/pill';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { isSoldOut } from '../figures';
import { markOf } from './alternates';
import { DiscPreview } from './disc-preview';
import { albumOf, copiesSold, type Edition, editionWith } from './editions';
import { BATCHES, checkRepress, repressPrice, vinylRepress } from './repress';
import {
  checkStrategy,
  checkUpload,
  isUploaded,
  isWaiting,
  STRATEGIES,
  vinylReleaseExclusive,
} from './upload';
import css from './vinyl.module.css';
import { pressAnother } from './visit';

/** The life of a record: its sales, its tracks, and the next pressing. */
export function EditionView({ id }: { id: MerchItem['id'] }) {
  const item = editionWith(id);
  if (!item) {
    return (
      <>
        <ScreenHeader title="Vinyl edition" />
        <EmptyState icon="record-vinyl" title="This record is no longer in your store" />
      </>
    );
  }
  const album = albumOf(item);
  const { vinylData, name, designImg, status, releaseIn } = item;
  const MostWanted = isSoldOut(item) ? MainButton : PlainButton;
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader
        title={<bdi>{vinylData.editionName || name}</bdi>}
        line={album && <bdi>{album.title}</bdi>}
      />
      <div class="min-h-0 flex-1 overflow-y-auto overscroll-contain px-edge pb-6">
        <DiscPreview look={item} cover={designImg ?? album?.coverArt ?? null} name={name} />
        <p class="flex flex-wrap gap-2">
          <Pill>{vinylData.editionType || 'Vinyl'}</Pill>
          <Pill dot={isSoldOut(item) ? 'var(--color-down)' : 'var(--color-up)'}>
            {status === 'preorder'
              ? `Pre-order · ${counted(count(releaseIn), 'week')}`
              : isSoldOut(item)
                ? 'Sold out'
                : 'Available now'}
          </Pill>
          <Pill>
            Pressing #{vinylData.pressingNumber || 1} · {formatNumber(count(item.stock))} left
          </Pill>
        </p>
        <Figures item={item} />
        <Tracklist item={item} />
      </div>
      <footer class="grid gap-2 border-line border-t px-edge pt-3 pb-[max(env(safe-area-inset-bottom),16px)]">
        <MostWanted onClick={() => openSheet('Restock / Repress', RepressSheet, { id })}>
          {isSoldOut(item) ? 'Repress' : 'Restock / repress'}
        </MostWanted>
        {album && (
          <PlainButton onClick={() => pressAnother(album.id)}>Create a different edition</PlainButton>
        )}
      </footer>
    </div>
  );
}

function Figures({ item }: { item: Edition }) {
  const { vinylData, revenue, preorders, resellValue, price } = item;
  const profit = revenue - count(vinylData.totalManufacturingCost);
  const figures = [
    ['Official debut', vinylData.firstWeekSales ? formatNumber(vinylData.firstWeekSales) : '—'],
    ['Total sold', formatNumber(copiesSold(item))],
    ['Revenue', formatMoney(revenue)],
    ['Profit', profit < 0 ? `−${formatMoney(-profit)}` : formatMoney(profit)],
    ['Pre-orders', formatNumber(count(preorders))],
    ['Collector value', formatMoney(resellValue || price)],
  ] as const;
  return (
    <>
      <SectionTitle title="Physical analytics" />
      <div class="grid grid-cols-2 gap-2">
        {figures.map(([label, figure]) => (
          <FigureTile key={label} label={label} figure={figure} />
        ))}
      </div>
    </>
  );
}

function Tracklist({ item }: { item: Edition }) {
  const { entries = [] } = item.vinylData;
  const sides = [...new Set(entries.map(({ side }) => side))];
  const waiting = entries.filter(isWaiting).length;
  return (
    <>
      <SectionTitle title="Physical tracklist" />
      {waiting > 0 && (
        <p class="small mb-2">
          {waiting === 1
            ? '1 track is only on this record. Upload it whenever you want.'
            : `${waiting} tracks are only on this record. Upload them whenever you want.`}
        </p>
      )}
      {sides.map((side) => {
        const own = entries.filter((entry) => entry.side === side);
        return (
          <section key={side} class={css.side}>
            <h3 class="flex justify-between pb-2 font-[700]">
              Side {side} <span class="small">{counted(own.length, 'track')}</span>
            </h3>
            {own.map((entry, place) => (
              <div key={entry.key} class="flex min-h-12 items-center gap-3 border-line border-t py-1.5">
                <span class="small w-4">{place + 1}</span>
                <span class="min-w-0 flex-1">
                  <span dir="auto" class="block truncate text-[14px]">
                    {entry.title}
                  </span>
                  <span class={`text-ink-3 ${css.mark}`}>
                    {entry.digitalRelease
                      ? `DIGITAL · ${entry.digitalRelease.strategy}`
                      : isUploaded(entry)
                        ? 'DIGITAL'
                        : markOf(entry)}
                  </span>
                </span>
                {isWaiting(entry) && (
                  <Pill
                    icon="cloud-arrow-up"
                    onClick={() =>
                      openSheet(`Upload ${entry.title}`, UploadSheet, { id: item.id, track: entry.key })
                    }
                  >
                    Upload
                  </Pill>
                )}
              </div>
            ))}
          </section>
        );
      })}
    </>
  );
}

function RepressSheet({ id }: { id: MerchItem['id'] }) {
  const item = editionWith(id);
  const [copies, choose] = useState<number | null>(null);
  if (!item) return null;
  const price = repressPrice(item, copies ?? 0);
  const Order = copies ? MainButton : PlainButton;
  const order = () => {
    vinylRepress(item, copies ?? 0);
    closeBottomSheet();
  };
  return (
    <>
      <p class="text-ink-2">
        Choose a new manufacturing batch. Original first-pressing records remain unchanged.
      </p>
      <div class="my-4 flex flex-wrap gap-2">
        {BATCHES.map((batch) => (
          <Chip key={batch} isOn={batch === copies} onClick={() => choose(batch)}>
            {formatNumber(batch)}
          </Chip>
        ))}
      </div>
      <Order
        disabled={!copies}
        price={copies ? toPay(price) : undefined}
        obstacle={copies ? whyNot(() => checkRepress(item, copies)) : null}
        onClick={order}
      >
        Repress
      </Order>
    </>
  );
}

function UploadSheet({ id, track }: { id: MerchItem['id']; track: VinylEntry['key'] }) {
  const item = editionWith(id);
  const entry = item?.vinylData.entries?.find((each) => each.key === track);
  if (!item || !entry) return null;
  const obstacle = whyNot(() => checkUpload(entry));
  return (
    <>
      <p class="text-ink-2">
        The track will begin receiving normal streams, charts, earnings and certifications from this game
        week.
      </p>
      {obstacle && <p class="mt-3 font-[700] text-down">{obstacle}</p>}
      <div class="mt-4 grid gap-2">
        {STRATEGIES.map(({ id: strategy, name, line }) => {
          const reason = whyNot(() => checkStrategy(item, strategy));
          return (
            <SheetRow
              key={strategy}
              value={name}
              line={reason ?? line}
              disabled={obstacle !== null || reason !== null}
              onClick={() => {
                vinylReleaseExclusive(item, track, strategy);
                closeBottomSheet();
              }}
            />
          );
        })}
      </div>
    </>
  );
}
