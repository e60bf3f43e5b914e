import { bundles, learnWords } from "../../engine";
import { startPage } from "../../engine/web";
import { GameApp } from "../../game/scripts/app/GameApp";
import { PAGE } from "../../game/scripts/data/levelPage";
import { levelPicture } from "../screens/levelPicture";
import SelectUI from "../screens/SelectUI";
import { listOf } from "../tables/catalogue";
import { startGame } from "./app";
import { bringAhead } from "./bundles";
import { firstScreen, seconds } from "./firstScreen";
import { loadFont, loadLevelFont } from "./font";

/** Milliseconds that the player looks at the page's own bar at most, before the loading screen takes its place. */
const PATIENCE = 2000;

async function start(): Promise<void> {
	// The page needn't ask for this file again.
	dispatchEvent(new Event("begun"));
	const font = loadFont();
	// Where all comes quickly, the first picture is the level select, and nothing is drawn in vain. Texts that change
	// their letters under the player's eyes look broken, so the font comes first, too.
	const curtain = Promise.race([
		Promise.all([font, firstScreen()]),
		new Promise((done) => setTimeout(done, PATIENCE)),
	]);
	// The game fetches what it needs while the page is being set up.
	const starting = startPage(curtain);
	drawAhead();
	startGame(curtain.then(() => seconds(0.5)));
	const wait = document.getElementById("wait");
	const page = await starting.catch((error) => {
		if (wait) wait.textContent = "这个浏览器画不出游戏，换一个试试吧";
		throw error;
	});
	await curtain;
	wait?.remove();
	fetchAhead();

	// "?picture=NAME" goes straight to the screen, popup or level of that name. Players' builds don't know it.
	const isDelivered = import.meta.env.MODE === "production";
	const name = isDelivered ? null : new URLSearchParams(location.search).get("picture");
	if (name) await (await import("./open")).open(name);
	else await firstScreen();
	await font;
	await page.markReady();
}

/** What every level needs comes while the player chooses one, whatever else is still on its way. */
async function fetchAhead(): Promise<void> {
	await firstScreen();
	await seconds(1);
	loadLevelFont();
	// A level that needs it asks again.
	import("../levelFiles").catch(() => {});
	await seconds(0.5);
	learnWords();
	const next = GameApp.dataManager.nextToWin();
	if (next) await bringAhead(next.configId).catch(() => {});
}

/** Asks for the first screen's pictures before the game knows that it shows them. */
function drawAhead(): void {
	for (const { levelId } of listOf("最新关卡").data.slice(0, PAGE)) {
		const card = levelPicture(levelId);
		if (card) bundles.prepare(card);
	}
	bundles.prepare(SelectUI);
}

// Not awaited: what comes later imports from this file's chunk, and would wait for its end. Begun after this file: at
// each request developer tools look where it comes from, and would have to read the whole chunk once more.
queueMicrotask(start);
