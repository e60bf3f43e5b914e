import { appendFileSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { expect, onTestFinished, test, vi } from "vitest";
import { bestCrop } from "../../tools/cards/crop";
import { Drawers } from "../../tools/cards/drawers";
import type { Sight } from "../../tools/cards/sights";
import { sources } from "../../tools/cards/sources";
import { CardStore } from "../../tools/cards/store";

const SCREEN = { x: 0, y: 0, width: 750, height: 1334 };

/** Something by its middle and its size. */
const seen = (kind: Sight["kind"], x: number, y: number, size: number): Sight => ({
	kind,
	x: x - size / 2,
	y: y - size / 2,
	width: size,
	height: size,
	size,
});

test("a card shows two neighbours large and whole, and nothing of what is to be found", () => {
	const [girl, granny] = [seen("face", 200, 500, 150), seen("face", 420, 500, 150)];
	const [mouse, far] = [seen("answer", 560, 560, 60), seen("face", 600, 1200, 60)];
	const frame = bestCrop([girl, granny, mouse, far], SCREEN);
	if (!frame) throw new Error("nothing is shown");
	const holds = ({ x, y, size }: Sight) =>
		x >= frame.x && x + size <= frame.x + frame.width && y >= frame.y && y + size <= frame.y + frame.height;
	expect([girl, granny, mouse, far].map(holds)).toEqual([true, true, false, false]);
	expect(girl.size / frame.height).toBeGreaterThan(0.45);
	expect(mouse.x).toBeGreaterThan(frame.x + frame.width - mouse.size / 2);
});

test("without a face there is no best part of a scene", () => {
	expect(bestCrop([seen("thing", 300, 300, 100)], SCREEN)).toBeUndefined();
});

/** A folder with these files, for one test. */
function folderOf(files: Readonly<Record<string, string>>): string {
	const root = mkdtempSync(join(tmpdir(), "cards-"));
	onTestFinished(() => rmSync(root, { recursive: true }));
	for (const [path, text] of Object.entries(files)) {
		mkdirSync(dirname(join(root, path)), { recursive: true });
		writeFileSync(join(root, path), text);
	}
	return root;
}

test.each([
	["content/levels/Level1001.ts", [true, false]],
	["game/subLevelCode1/Level1001.ts", [true, false]],
	["content/kit/hat.ts", [true, false]],
	["content/kit/icons/index.ts", [true, true]],
	["tools/stills/still.ts", [true, true]],
	["package-lock.json", [true, true]],
	["content/levels/Level1003.ts", [false, false]],
])("a change of %s concerns the cards of two levels: %j", (changed, concerned) => {
	const root = folderOf({
		"content/levels/Level1001.ts":
			'import { Level1001 } from "../../game/subLevelCode1/Level1001";\nimport {\n\that,\n} from "../kit/hat";',
		"content/levels/Level1002.ts": 'import { icon } from "../kit/icons";',
		"content/levels/Level1003.ts": "",
		"game/subLevelCode1/Level1001.ts": "",
		"content/kit/hat.ts": 'export * from "./icons";',
		"content/kit/icons/index.ts": 'import type { Hat } from "../hat.js";',
		"tools/cards/drawer.ts": 'import { draw } from "../stills/still";\nimport { join } from "node:path";',
		"tools/stills/still.ts": "",
		"package-lock.json": "{}",
	});
	const marks = () => [1001, 1002].map(sources(root));
	const before = marks();
	appendFileSync(join(root, changed), "\n");
	expect(marks().map((mark, i) => mark !== before[i])).toEqual(concerned);
});

test("a list of cards that has been broken off is made anew", async () => {
	const list = "node_modules/.cache/cards/list.json";
	const root = folderOf({
		"content/levels/Level1001.ts": "",
		"tools/cards/drawer.ts": "",
		"package-lock.json": "{}",
		[list]: '{"1001":["',
	});
	const draw = vi.spyOn(Drawers.prototype, "draw").mockResolvedValue("new.webp");
	onTestFinished(() => draw.mockRestore());
	expect(await new CardStore(root).all()).toEqual([[1001, join(root, dirname(list), "new.webp")]]);
	expect(JSON.parse(readFileSync(join(root, list), "utf8"))).toEqual({
		1001: [expect.any(String), "new.webp"],
	});
});
