import type { Play } from "../../support/play";

const OWNERS = {
	coffee: "nv_zuo",
	phone: "nv_you",
	microphone: "nv_you",
	salad: "nv_zuo",
	chicken: "nv_you",
	ball: "nv_you",
	glasses: "nv_zuo",
	lipstick: "nv_zuo",
	broom: "nv_you",
};

async function share(play: Play, owners: Readonly<Record<string, string>>): Promise<void> {
	for (const [thing, owner] of Object.entries(owners)) {
		await play.untilOpen();
		await play.untilThere(`Touch/${thing}`);
		await play.drag(`Touch/${thing}`, owner);
	}
	await play.untilOpen();
}

export async function won(play: Play): Promise<void> {
	await share(play, OWNERS);
	await play.drag("nv_you", "nv_zuo");
}

/** A single thing with the wrong one is enough, and shows only at the end. */
export async function lost(play: Play): Promise<void> {
	await share(play, { ...OWNERS, chicken: "nv_zuo" });
	await play.drag("nv_zuo", "nv_you");
}
