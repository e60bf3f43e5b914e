import address from "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2?url";

/** The family name of the game's font. */
export const FONT = "ZCOOL KuaiLe";

/** All characters but "0": the font's own looks like "口", so the device's stands in. */
const ITS_OWN = "U+0-2F, U+31-10FFFF";

/** Loads the game's font. Where it cannot be had, the game goes on in the device's own. */
export async function loadFont(): Promise<void> {
	const face = new FontFace(FONT, `url("${address}")`, { unicodeRange: ITS_OWN });
	try {
		// Added first: so the page hears when it has come, and draws its texts anew.
		document.fonts.add(face);
		await face.load();
	} catch (error) {
		console.warn("the font cannot be loaded:", error);
	}
}
