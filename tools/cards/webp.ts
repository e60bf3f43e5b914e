import { readFileSync } from "node:fs";
import { createRequire } from "node:module";
import fromWebp, { init as startDecoder } from "@jsquash/webp/decode.js";
import toWebp, { init as startEncoder } from "@jsquash/webp/encode.js";

export interface Pixels {
	readonly data: Uint8ClampedArray;
	readonly width: number;
	readonly height: number;
}

/** Outside of a browser the packages can't find their own code. */
const codeOf = (file: string) =>
	WebAssembly.compile(readFileSync(createRequire(import.meta.url).resolve(`@jsquash/webp/codec/${file}`)));

let encoder: Promise<unknown> | undefined;
let decoder: Promise<unknown> | undefined;

/** Makes a picture file of pixels. */
export async function encode(image: Pixels, quality: number): Promise<Buffer> {
	await (encoder ??= codeOf("enc/webp_enc_simd.wasm").then(startEncoder));
	return Buffer.from(await toWebp(image, { quality, use_sharp_yuv: 1 }));
}

/** Puts pictures of one width below each other into one file: they are fetched, decoded and drawn as one. */
export async function joined(files: readonly Buffer[], quality: number): Promise<Buffer> {
	await (decoder ??= codeOf("dec/webp_dec.wasm").then((code) => startDecoder(code)));
	const images = await Promise.all(files.map((file) => fromWebp(new Uint8Array(file).buffer)));
	return encode(
		{
			data: new Uint8ClampedArray(Buffer.concat(images.map(({ data }) => Buffer.from(data.buffer)))),
			width: images[0].width,
			height: images.reduce((sum, { height }) => sum + height, 0),
		},
		quality,
	);
}
