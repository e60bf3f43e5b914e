declare module "subset-font" {
	/** A font that holds only the characters of the text. */
	export default function subset(
		font: Buffer,
		text: string,
		options?: { targetFormat?: "woff2" | "woff" | "sfnt"; preserveNameIds?: number[] },
	): Promise<Buffer>;
}
