import type { Play } from "../../support/play";

const COFFEES = [
	["kafei", "shui"],
	["kafei", "shui", "bing"],
	["kafei", "niunai"],
	["kafei", "bing", "chengzhi"],
	["kafei", "yezhi"],
	["kafei", "niunai", "shui", "tang"],
	["kafei", "bing", "yezhi"],
	["kafeibao", "shui"],
];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// What has been poured by mistake can be poured away.
	await play.drag("Darg/tang", "beizi");
	await play.tap("chongzuo");
	for (const coffee of COFFEES) {
		await pour(play, ...coffee);
		if (coffee.includes("kafeibao")) {
			await play.drag("beizi", "bingxiang");
			await play.wait(0.8);
		}
		// The cup can be put into the machine, too.
		if (coffee.includes("niunai")) await play.drag("beizi", "kafeiji", { x: 0.6, y: 0.3 });
		else await play.tap("kafeiji");
		await play.wait(0.5);
	}
}

export async function lost(play: Play): Promise<void> {
	await pour(play, "kafei", "tang");
	await play.tap("kafeiji");
}

async function pour(play: Play, ...goods: readonly string[]): Promise<void> {
	for (const one of goods) {
		await play.untilOpen();
		// Beans may go into the machine, where others are already.
		if (one === "kafei") await play.drag("Darg/kafei", "kafeiji", { x: 0.3, y: 0.95 });
		else await play.drag(`Darg/${one}`, "beizi");
	}
}
