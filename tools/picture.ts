// Takes pictures of levels, screens and popups, as a phone shows them:
//
//   npm run picture -- 4066 out.png                 a level
//   npm run picture -- 4066 SelectUI folder/        one picture each, named after what it shows
//   npm run picture -- 4066 4107 PausePopup out.png    all on one sheet
//
//   --size 390x844    the screen, in CSS pixels; the picture has twice as many
//   --after 7         makes the first seven touches of the level's play before
//   --lost            … of the play that loses
//   --wait 2.5        seconds to go on before the picture is taken
//   --browser         takes it in a browser: slow, and it shows all as it is, the page round the game too
import { join } from "node:path";
import { setTimeout as pause } from "node:timers/promises";
import { open } from "../content/start/open";
import { engine, physics } from "../engine";
import { GameApp } from "../game/scripts";
import { endingsOf } from "../tests/plays/endings";
import { bootGame, run } from "../tests/support/game";
import { Play } from "../tests/support/play";
import { sceneOf } from "./cards/scene";
import { inWindow } from "./cards/window";
import { levelsIn, read, refuse, say, useScreen, write, writePages } from "./command";
import { playTouches } from "./stills/playTouches";
import { sheet, single } from "./stills/sheet";
import { fromAddress, type Still, takeStill, unknownAddresses } from "./stills/still";

/** Milliseconds. */
const PATIENCE = 20_000;
/** Seconds. */
const SETTLES = 2.2;

const screens = Object.keys(import.meta.glob("../content/screens/*.ts"))
	.map((path) => /\/([A-Z]\w+)\.ts$/.exec(path)?.[1] ?? "")
	.filter((name) => name && name !== "Toast")
	.concat("RevivePopup", "Demo");

const { values, positionals } = read({
	size: { type: "string", default: "390x844" },
	after: { type: "string" },
	lost: { type: "boolean", default: false },
	wait: { type: "string", default: "0" },
	browser: { type: "boolean", default: false },
});
const target = positionals.pop() ?? "";
if (!positionals.length || !/[./]/.test(target))
	refuse("Say what to show and where to put it: npm run picture -- 4066 out.png (or a folder/)");
const names = positionals.flatMap((name) => {
	if (screens.includes(name)) return name;
	if (!/\d/.test(name))
		refuse(`There is no level, screen or popup "${name}"; there are ${screens.join(", ")}.`);
	return levelsIn([name]).map((id) => `Level${id}`);
});
const after = Number(values.after ?? Number.NaN);
const wait = Number(values.wait);
if (values.after && !(after >= 0)) refuse(`--after takes a number of touches, not "${values.after}".`);
if (!(wait >= 0)) refuse(`--wait takes seconds, not "${values.wait}".`);
if (values.after && values.browser) refuse("A browser shows openings alone: leave out --after or --browser.");
const { width, height, fills } = useScreen(values.size);

/** Shows a level, screen or popup, and takes its picture. */
async function take(name: string): Promise<Still> {
	const booting = bootGame();
	if (name === "LoadingUI") {
		// It is gone as soon as everything has come.
		for (let i = 0; i < 5; i++) engine.step(1 / 60);
		const still = takeStill();
		await booting;
		return still;
	}
	await booting;
	const id = Number(/^Level(\d+)/.exec(name)?.[1]);
	if (id && values.after) return takeAfter(id);
	GameApp.uiManager?.clearAllPopups();
	GameApp.uiManager?.showMainUI();
	const [canvas] = engine.scene.children;
	const usual = new Set(canvas.children);
	let isOpen = false;
	open(name).then(() => {
		isOpen = true;
	});
	// Files take real time to come, in which a game at full speed would play for minutes.
	for (const end = Date.now() + PATIENCE; !isOpen; await pause(1)) {
		if (Date.now() > end) refuse(`${name} doesn't open.`);
		engine.step(1 / 60);
	}
	// What falls or flows at first has come to rest when the player looks at it.
	await run(Math.max(wait, physics.enabled ? SETTLES : 0));
	const still = takeStill();
	for (const node of [...canvas.children]) if (!usual.has(node)) node.destroy();
	return still;
}

async function takeAfter(id: number): Promise<Still> {
	const ending = (await endingsOf(id)).find((one) => (one.name !== "won") === values.lost);
	if (!ending) return refuse(`${id} has no such play: write tests/plays/levels/${id}.ts`);
	const play = await Play.open(id);
	await playTouches(play, ending.moves, after);
	await run(wait);
	const still = takeStill();
	await play.close();
	for (const error of play.errors) console.error(error);
	return still;
}

/** Draws the levels' cards that stood in a picture as empty windows. */
async function showCards(): Promise<void> {
	for (const address of unknownAddresses) {
		const scene = await sceneOf(Number(/\d+/.exec(address)?.[0]));
		fromAddress.set(address, (width, height) => inWindow(scene, width, height));
	}
	unknownAddresses.clear();
}

/** The picture that a browser has taken. */
function photo(png: Buffer): Still {
	const image = `<image width="${width}" height="${height}" href="data:image/png;base64,${png.toString("base64")}"/>`;
	return { markup: image, view: { x: 0, y: -height, width, height } };
}

// The loading screen can only be seen before the game has started.
names.sort((a, b) => Number(b === "LoadingUI") - Number(a === "LoadingUI"));
const stills: Still[] = [];
if (values.browser) {
	const { browserPictures } = await import("./browserPictures.mjs");
	stills.push(...(await browserPictures(names, { width, height, wait, complain: console.error })).map(photo));
} else
	for (const name of names) {
		let still = await take(name);
		if (unknownAddresses.size) {
			// The screen shows levels: they are opened for it first.
			await showCards();
			still = await take(name);
		}
		stills.push(still);
	}

const wide = 2 * (values.browser ? width : fills);
if (!target.endsWith(".png"))
	for (const [i, still] of stills.entries())
		write(join(target, `${names[i]}.png`), await single(still, wide));
else if (stills.length === 1) write(target, await single(stills[0], wide));
else {
	for (const [i, still] of stills.entries()) still.caption = names[i];
	const paths = await writePages(target, sheet(stills));
	if (paths.length > 1) say(paths.join(" "));
}
