import address from "@fontsource/zcool-kuaile/files/zcool-kuaile-chinese-simplified-400-normal.woff2?url";

/** The family name of the game's font. */
export const FONT = "ZCOOL KuaiLe";

/** Loads the game's font. Where it cannot be had, the game goes on in the device's own. */
export async function loadFont(): Promise<void> {
	const face = new FontFace(FONT, `url("${address}")`);
	try {
		// Added first: so the page hears when it has come, and draws its texts anew.
		document.fonts.add(face);
		await face.load();
	} catch (error) {
		console.warn("the font cannot be loaded:", error);
	}
}
