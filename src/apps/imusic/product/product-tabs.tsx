import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { showNativeTabs } from '../frame/native-tabs';

const TABS = [
  ['songs', 'Songs'],
  ['reviews', 'Reviews'],
  ['related', 'Related'],
] as const;

type Tab = (typeof TABS)[number][0];

/** The three parts of a product page. */
export function ProductTabs(parts: Record<Tab, () => ComponentChildren>) {
  const [tab, show] = useState<Tab>('songs');
  const turnTo = (next: Tab) => {
    show(next);
    showNativeTabs();
  };
  return (
    <>
      <div class="px-edge">
        <SegmentedTabs label="About this product" tabs={TABS} current={tab} onChange={turnTo} />
      </div>
      {parts[tab]()}
    </>
  );
}
