import { build } from "vite";
import { expect, test } from "vitest";
import { startBrowser } from "../../tools/browser.mjs";

/** Each is drawn in a box of 100 × 100. */
const PIECES = {
	"light that fills its box": `<linearGradient id="a" x2="1" y2="1"><stop stop-color="#ff0000"/><stop offset="1" stop-color="#0000ff" stop-opacity=".2"/></linearGradient><path d="M10 20a20 20 0 0140 0c30 10 30 40-10 50z" fill="url(#a)"/><radialGradient id="b"><stop offset=".3" stop-color="#00ff00"/><stop offset="1" stop-color="#004400"/></radialGradient><ellipse cx="50" cy="80" rx="40" ry="15" fill="url(#b)"/>`,
	"colours along one common way": `<radialGradient id="a" gradientUnits="userSpaceOnUse" cx="30" cy="30" r="80"></radialGradient><radialGradient id="b" href="#a"><stop stop-color="#ffffff"/><stop offset="1" stop-color="#222222"/></radialGradient><rect x="5" y="5" width="90" height="60" rx="70" fill="url(#b)"/>`,
	"folds that come again": `<linearGradient id="a" gradientUnits="userSpaceOnUse" spreadMethod="repeat" x1="13" x2="33"><stop stop-color="#ff0000"/><stop offset="1" stop-color="#ffff00"/></linearGradient><path d="M2 2H98V90H2z" fill="url(#a)"/>`,
	"a group that one sees through": `<rect width="60" height="60" fill="#00ff00"/><g opacity=".5" transform="translate(20 20) rotate(10)"><circle cx="20" cy="20" r="20" fill="#ff0000"/><g opacity=".5"><circle cx="40" cy="40" r="25"/><rect width="30" height="30" fill="#0000ff"/></g></g>`,
	"lines, and the same again beside them": `<g fill="none" stroke="#884422" stroke-width="6" stroke-linecap="round" stroke-dasharray="12 9"><path id="a" d="M10 10Q50 90 90 10"/><use href="#a" y="20" stroke="#ffffff" stroke-opacity=".5"/></g>`,
	"what is cut to an outline": `<clipPath id="a"><path d="M10 10H80L50 90z"/><rect x="70" y="60" width="20" height="30"/></clipPath><g transform="translate(4 0)" clip-path="url(#a)"><circle cx="50" cy="40" r="45" fill="#cc2200"/></g>`,
	"a window into another picture": `<svg x="10" y="20" width="80" height="40" viewBox="0 0 20 20"><rect x="-50" width="100" height="15" fill="#ff8800"/><circle cx="10" cy="10" r="12" fill="#0088ff"/></svg>`,
};

test("pictures that are drawn beside the page look as if the browser had drawn them", async () => {
	const built = await build({
		configFile: false,
		logLevel: "warn",
		build: { write: false, lib: { entry: "engine/web/markup/draw.ts", formats: ["iife"], name: "markup" } },
	});
	const [{ output }] = [built].flat() as { output: { code: string }[] }[];
	const browser = await startBrowser();
	const page = await browser.newPage();
	await page.addScriptTag({ content: output[0].code.replace(/^(?:var|const) markup/m, "globalThis.markup") });
	const apart = await page.evaluate(async (pieces) => {
		const { Drawing, penOn } = (
			globalThis as unknown as { markup: typeof import("../../engine/web/markup/draw") }
		).markup;
		const colours = (draw: (pen: OffscreenCanvasRenderingContext2D) => void) => {
			const pen = penOn(new OffscreenCanvas(200, 200));
			pen.fillStyle = "#808080";
			pen.fillRect(0, 0, 200, 200);
			draw(pen);
			return pen.getImageData(0, 0, 200, 200).data;
		};
		const found: Record<string, number> = {};
		for (const [name, piece] of Object.entries(pieces)) {
			const image = new Image(200, 200);
			const whole = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="200" viewBox="0 0 100 100">${piece}</svg>`;
			image.src = `data:image/svg+xml,${encodeURIComponent(whole)}`;
			await image.decode();
			const theirs = colours((pen) => pen.drawImage(image, 0, 0));
			const ours = colours((pen) => {
				pen.scale(2, 2);
				new Drawing(pen, piece, { x: 0, y: 0, width: 200, height: 200 }).draw();
			});
			found[name] = theirs.reduce((sum, value, i) => sum + Math.abs(value - ours[i]), 0) / theirs.length;
		}
		return found;
	}, PIECES);
	await browser.close();
	// Edges may differ by a shade.
	expect(Object.entries(apart).filter(([, difference]) => difference > 0.3)).toEqual([]);
});
