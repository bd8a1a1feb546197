import type { ApparelFullPrint } from '../../../../core/record/merch';
import { usePrintPlace } from '../../../../imaging/products/full-print';
import { Amount } from '../../../../ui/amount';
import { Chip } from '../../../../ui/chip';
import { Cover } from '../../../../ui/cover';
import { changePrint } from '../design';
import type { MerchDraft } from '../draft';
import { Remove } from '../remove';

/** Controls for the picture that covers the whole side. */
export function FullPrint({ product }: { product: MerchDraft }) {
  const print = product.fullPrints[product.previewSide];
  return print ? <Controls print={print} type={product.type} /> : null;
}

function Controls({ print, type }: { print: ApparelFullPrint; type: string }) {
  const { src, fit, zoom = 1, x = 50, y = 50 } = print;
  const { moves } = usePrintPlace(print, type);
  return (
    <div class="card mt-4">
      <div class="flex items-center gap-3">
        <Cover src={src} size={44} />
        <b class="flex-1">All-over print</b>
        <Remove label="Remove all-over print" onClick={() => changePrint(null)} />
      </div>
      <div class="my-3 flex gap-2">
        <Chip isOn={fit === 'contain'} onClick={() => changePrint({ fit: 'contain' })}>
          Fit whole image
        </Chip>
        <Chip isOn={fit !== 'contain'} onClick={() => changePrint({ fit: 'cover' })}>
          Fill product
        </Chip>
      </div>
      <Amount
        label="Zoom"
        least={100}
        most={250}
        step={5}
        value={zoom * 100}
        onChange={(percent) => changePrint({ zoom: percent / 100 })}
      />
      {moves.across && (
        <Amount
          label="Horizontal"
          least={0}
          most={100}
          value={x}
          onChange={(percent) => changePrint({ x: percent })}
        />
      )}
      {moves.down && (
        <Amount
          label="Vertical"
          least={0}
          most={100}
          value={y}
          onChange={(percent) => changePrint({ y: percent })}
        />
      )}
    </div>
  );
}
