import { appendFileSync, mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { dirname, join } from "node:path";
import { expect, onTestFinished, test } from "vitest";
import { bestCrop } from "../../tools/cards/crop";
import type { Sight } from "../../tools/cards/sights";
import { sources } from "../../tools/cards/sources";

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

test.each([
	["content/levels/Level1001.ts", [true, false]],
	["game/subLevelCode1/Level1001.ts", [true, false]],
	["content/kit/hat.ts", [true, false]],
	["content/kit/icons/index.ts", [true, true]],
	["tools/stills/still.ts", [true, true]],
	["package-lock.json", [true, true]],
	["content/levels/Level1003.ts", [false, false]],
])("a change of %s concerns the cards of two levels: %j", (changed, concerned) => {
	const root = mkdtempSync(join(tmpdir(), "sources-"));
	onTestFinished(() => rmSync(root, { recursive: true }));
	const files = {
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
	};
	for (const [path, text] of Object.entries(files)) {
		mkdirSync(dirname(join(root, path)), { recursive: true });
		writeFileSync(join(root, path), text);
	}
	const marks = () => [1001, 1002].map(sources(root));
	const before = marks();
	appendFileSync(join(root, changed), "\n");
	expect(marks().map((mark, i) => mark !== before[i])).toEqual(concerned);
});
