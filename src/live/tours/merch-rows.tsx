/*
 * Renders the list in which the player switches products on or off for a merch stand, and the
 * sheet that edits this choice during an active tour. The list keeps no state of its own: a change
 * builds a whole new list of ids for `onChange`, and the switches show whatever `chosen` holds.
 * The two rows at its foot lead to other screens and share one errand that brings the player back.
 */
import { counted } from '../../common/counted';
import { count } from '../../core/numbers';
import { open, type Screens } from '../../core/page';
import { state } from '../../core/state';
import { asNamed } from '../../i18n/in-language';
import { SmallPicture } from '../../imaging/products/product-picture';
import { SheetRow } from '../../ui/sheet-row';
import { Switch } from '../../ui/switch';
import { bringToStand } from './tour-merch';
import { openTourSheet } from './tour-sheet';

interface MerchRowsProps {
  /** Ids, as text. */
  chosen: readonly string[];
  onChange: (ids: string[]) => void;
  /** Called after a new product was made, or if the player comes back without one. */
  returnTo: () => void;
}

/** Lets the player choose the products to sell at the shows. */
export function MerchRows({ chosen, onChange, returnTo }: MerchRowsProps) {
  // Builds a new list, because `chosen` is read-only. From ['3', '7'], switching 7 off gives
  // ['3'], and switching 9 on gives ['3', '7', '9'].
  const toggle = (id: string, isTaken: boolean) =>
    onChange(isTaken ? [...chosen, id] : chosen.filter((each) => each !== id));
  // A new product is chosen before `returnTo` runs, so the place the player comes back to can
  // already show it as taken. Its id is turned into text because `includes` compares strictly and
  // would miss a number.
  const errand: Screens['openFullMerchCreator'] = {
    returnTo(made) {
      if (made) onChange([...chosen, String(made.id)]);
      returnTo();
    },
  };
  return (
    <div class="card py-1">
      {state.merch.length === 0 && (
        <SheetRow value="No products created yet. Design a product and produce stock for your tour." />
      )}
      {state.merch.map((item) => {
        const [id, stock] = [String(item.id), count(item.stock)];
        return (
          <SheetRow
            key={id}
            picture={<SmallPicture look={item} />}
            value={<bdi>{item.name || 'Merch item'}</bdi>}
            line={`${counted(stock, 'unit')} available${stock > 0 ? '' : ' · Out of stock—restock in merchandise'}`}
            trailing={
              <Switch
                label={asNamed(item.name) || 'Merch item'}
                isOn={chosen.includes(id)}
                disabled={stock === 0}
                onChange={(isTaken) => toggle(id, isTaken)}
              />
            }
          />
        );
      })}
      <SheetRow
        icon="plus"
        tone="action"
        value="Create custom tour merch"
        onClick={() => open('openFullMerchCreator', errand)}
      />
      <SheetRow
        icon="shirt"
        value="View Store"
        chevron
        onClick={() => open('openMerchShopFromTour', errand)}
      />
    </div>
  );
}

export const openStand = (): void => openTourSheet('Merch Stand', StandSheet);

/**
 * Draws nothing without an active tour. While `setup.merch` is off, the list starts empty even if
 * ids are still stored, so the first product switched on makes up the whole new list.
 */
function StandSheet() {
  const { tour } = state;
  if (!tour.active) return null;
  return (
    <>
      <p class="small">
        Your shows and your online store share one stock. Anything the store sells won't be there for the
        stand.
      </p>
      <MerchRows
        chosen={tour.setup.merch ? (tour.setup.merchItemIds ?? []) : []}
        onChange={bringToStand}
        returnTo={() => open('touring')}
      />
    </>
  );
}
