import { partsOf } from '../../common/merch';
import type { GarmentSide } from '../../core/record/merch';
import { typeOf } from '../../data/merch-types';
import { CassetteArt } from './cassette-art';
import { CdArt } from './cd-art';
import { Garment } from './garment';
import type { ProductLook } from './look';
import { Bottle, Pack } from './pack';
import { VinylArt } from './vinyl-art';

interface ProductPictureProps {
  look: ProductLook;
  /** Only for garments. By default, the side with a design. */
  side?: GarmentSide;
}

/** A product as the store shows it. Records, discs, tapes and bottles from the merch studio are photographed. */
export function ProductPicture({ look, side }: ProductPictureProps) {
  const { type, mockupVersion = 0, isBundle } = look;
  const isPhotographed = !isBundle && typeOf(type)?.kind !== 'apparel' && mockupVersion >= 3;
  return isPhotographed ? <Pack look={look} /> : <SmallPicture look={look} side={side} />;
}

/** A drawing of the product, for bundles and for places outside of the store. */
export function SmallPicture({ look, side }: ProductPictureProps) {
  if (look.isBundle) return <BundlePicture bundle={look} />;
  switch (typeOf(look.type)?.kind) {
    case 'cd':
      return <CdArt look={look} />;
    case 'cassette':
      return <CassetteArt look={look} />;
    case 'record':
      return <VinylArt look={look} />;
    case 'fragrance':
      return (
        <svg aria-hidden="true" viewBox="0 0 100 100" class="block w-full">
          <path d="M0 0H100V100H0Z" fill="#ececeb" />
          <Bottle look={look} x={8} y={8} size={84} />
        </svg>
      );
    default:
      return <Garment look={look} side={side} />;
  }
}

/** The first four products in a bundle that the store still has. */
function BundlePicture({ bundle }: { bundle: ProductLook }) {
  const parts = partsOf(bundle);
  return (
    <div class="@container relative grid aspect-square w-full grid-cols-2 grid-rows-2 gap-[3%]">
      {[0, 1, 2, 3].map((cell) => (
        <span
          key={cell}
          class="grid min-h-0 min-w-0 place-items-center overflow-hidden rounded-[8%] bg-[#17151d] p-[6%]"
        >
          {parts[cell] && <SmallPicture look={parts[cell]} />}
        </span>
      ))}
      <b class="absolute inset-x-0 bottom-0 mx-auto w-fit rounded-full bg-black/75 px-[min(8px,6cqi)] py-px bar-text text-white [font-size:min(10px,20cqi)]">
        Bundle
      </b>
    </div>
  );
}
