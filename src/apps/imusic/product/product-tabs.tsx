/*
 * Keeps the chosen tab in its own state, starting with the songs, and calls only the function of
 * that tab, so the other two parts aren't built until they are picked.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useState } from 'preact/hooks';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { showNativeTabs } from '../native-tabs';

/**
 * The first word of each pair is also the name of a prop of ProductTabs, because Tab is derived
 * from this list. A new entry makes a new part required.
 */
const TABS = [
  ['songs', 'Songs'],
  ['reviews', 'Reviews'],
  ['related', 'Related'],
] as const;

type Tab = (typeof TABS)[number][0];

/** The three parts of a product page. */
export function ProductTabs(parts: Record<Tab, () => ComponentChildren>) {
  const [tab, show] = useState<Tab>('songs');
  // Runs after the first render and again after each change of tab.
  useEffect(showNativeTabs, [tab]);
  return (
    <>
      <div class="px-edge">
        <SegmentedTabs label="About this product" tabs={TABS} current={tab} onChange={show} />
      </div>
      {parts[tab]()}
    </>
  );
}
