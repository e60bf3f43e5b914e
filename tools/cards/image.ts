import { render } from "../stills/png";
import { encode } from "./webp.ts";
import { PIXELS } from "./window";

/** No file is larger, in bytes; pictures with a thousand details lose some. */
const LARGEST = 15_000;
const QUALITIES = [84, 78, 70, 60, 45, 30];

/** Turns the upper left part of an SVG document into a picture file for a card. */
export async function toCard(svg: string): Promise<Buffer> {
	const { width, height } = PIXELS;
	const { pixels } = await render(svg, { left: 0, top: 0, right: width, bottom: height });
	const image = { data: plain(pixels), width, height };
	for (const quality of QUALITIES) {
		const file = await encode(image, quality);
		if (file.byteLength <= LARGEST) return file;
	}
	throw new Error("has more details than a card can show");
}

/** The renderer has darkened what is seen through by its opacity. */
function plain(pixels: Buffer): Uint8ClampedArray {
	const data = new Uint8ClampedArray(pixels);
	for (let i = 0; i < data.length; i += 4) {
		const opacity = data[i + 3];
		if (opacity > 0 && opacity < 255) for (let j = i; j < i + 3; j++) data[j] = (data[j] * 255) / opacity;
	}
	return data;
}
