import { GameApp } from "../scripts/app/GameApp";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, lookAt, loop, moveAll, moveTo, run, say, together, wait } from "../scripts/frames/shared/cues";

/** The bus is full, and everybody in it does something that one doesn't do in a bus. */
export class Level4188 extends ItemTableFrame {
	protected waits = false;
	protected keeps = true;
	protected introWaits = false;
	config = itemTable("", {
		mhq: right(2, "idle2", { spineName: "ren13", effID: 1001 }),
		wazi: right(10, "idle2", { spineName: "ren3", begins: [hide("jiao_ya")] }),
		tandong: right(3, "idle2", { spineName: "ren9" }),
		headphone: right(4, "idle2", { spineName: "ren12" }),
		naizui: right(11, "idle2", { spineName: "ren5" }),
		hook: right(6, "idle2", { spineName: "ren6", skin: "hook" }),
		cezhi: right(5, "idle2", { spineName: "ren8" }),
		mutedBell: right(12, "idle2", {
			spineName: "ying_xiang",
			effID: 1002,
			after: [run(() => GameApp.audioManager.stopMusic())],
		}),
		jinlianzi: right(13, "idle2", { spineName: "ren4" }),
		videoGame: right(7, "idle2", { spineName: "ren2" }),
		jiao: right(14, "idle2", {
			spineName: "ren14",
			begins: [moveTo("ren14", 0.3, { y: -110, scale: 0.96 })],
		}),
		paopaotang: right(8, "idle2", { spineName: "ren11" }),
	});
	readonly refusals = {
		"headphone>ying_xiang": 15,
		"mutedBell>ren12": 16,
		"tandong>ren5": 17,
		"jiao>ren3": 18,
		"cezhi>ren9": 19,
		"jinlianzi>ren9": 20,
		"mutedBell>ren5": 21,
	};
	/** Those near the loudspeaker can't believe it. */
	protected closing = [
		// Nobody of the other half is in the last picture by halves.
		together([lookAt("ren5")], [moveAll(0.4, { ren9: { x: 262 }, ren2: { x: 300 } })]),
		wait(0.4),
		say(9),
		...["ren3", "ren13", "ren14", "ren5", "ren12"].map((who) => loop(who, "wrong")),
	];
}
