declare module "@jsquash/webp/encode.js" {
	/** Makes the encoder ready; outside of a browser it can't find its own code. */
	export function init(code: WebAssembly.Module): Promise<unknown>;

	/** Turns pixels into a WebP file. */
	export default function encode(
		image: { data: Uint8ClampedArray; width: number; height: number },
		options?: { quality?: number; use_sharp_yuv?: 0 | 1 },
	): Promise<ArrayBuffer>;
}
