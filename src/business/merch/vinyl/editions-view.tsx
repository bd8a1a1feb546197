import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { ProductPicture } from '../../../imaging/products/product-picture';
import { projectWith } from '../../../music/catalog/find';
import { MainButton } from '../../../ui/main-button';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { statusOf } from '../figures';
import { DiscPreview } from './disc-preview';
import { copiesSold, editionsOf } from './editions';
import css from './vinyl.module.css';
import { pressAnother } from './visit';

/** All records of an album. */
export function EditionsView({ id }: { id: Project['id'] }) {
  const album = projectWith(id);
  const editions = editionsOf({ id });
  const [newest] = editions;
  return (
    <div class="flex h-full flex-col">
      <ScreenHeader title="Vinyl Studio" line={<bdi>{album?.title}</bdi>} />
      <div
        // biome-ignore lint/a11y/noNoninteractiveTabindex: a short list scrolls with keys all the same.
        tabIndex={0}
        class="-outline-offset-2 min-h-0 flex-1 overflow-y-auto overscroll-contain px-edge pb-6"
      >
        {newest && (
          <DiscPreview look={newest} cover={newest.designImg ?? album?.coverArt ?? null} name={newest.name} />
        )}
        <SectionTitle
          title="Physical catalog"
          aside={editions.length === 1 ? '1 edition' : `${editions.length} editions`}
        />
        <ul class="grid grid-cols-1 gap-2">
          {editions.map((item) => (
            <li key={item.id} class={css.row}>
              <span class={css.small}>
                <ProductPicture look={{ ...item, designImg: item.designImg ?? album?.coverArt }} />
              </span>
              <RowText onClick={() => open('openVinylEdition', { id: item.id })}>
                <b dir="auto" class="line-clamp-2">
                  {item.vinylData.editionName || item.name}
                </b>
                <span class="small block">
                  {item.vinylData.editionType || 'Vinyl'} · {statusOf(item)}
                </span>
                <span class="small block">
                  {sentence`${formatCompact(copiesSold(item))} sold · ${formatCompact(count(item.stock))} in stock · ${formatMoney(item.revenue)}`}
                </span>
              </RowText>
            </li>
          ))}
        </ul>
      </div>
      <footer class="border-line border-t px-edge pt-3 pb-[max(env(safe-area-inset-bottom),16px)]">
        <MainButton onClick={() => pressAnother(id)}>Create another pressing</MainButton>
      </footer>
    </div>
  );
}
