/** A picture as the engine knows it: a name, a size in design pixels, and the way to draw it. */
export interface Picture {
	/** The last part of its path; scripts read it back as the player's pick. */
	readonly name: string;
	readonly width: number;
	readonly height: number;
	/** How much of its height is empty above what it shows. */
	readonly air?: number;
	/** Soft shapes need fewer pixels: it is drawn at this share of its size. */
	readonly fineness?: number;
	/** SVG markup that fills the box from (0, 0) to (width, height), y downwards. Absent: nothing is drawn. */
	readonly svg?: string | (() => string);
	/** Its colours are shown just as they are written; those of all others become fuller. */
	readonly isExact?: true;
	/** It comes out right after its scene has opened, though it is hidden there: it is drawn before. */
	readonly isSoon?: true;
	/** An address to load the picture from, for those that come from outside. */
	readonly url?: string;
	/** Cuts this picture out of another one, in that picture's own pixels, y downwards. */
	readonly cut?: { readonly from: Picture; readonly x: number; readonly y: number };
}
