import { GameApp } from "../scripts/app/GameApp";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, lookAt, loop, moveAll, moveTo, run, say, together, wait } from "../scripts/frames/shared/cues";

/** The bus is full, and everybody in it does something that one doesn't do in a bus. */
export class Level4188 extends ItemTableFrame {
	protected override waits = false;
	protected override keeps = true;
	protected override introWaits = false;
	protected override stepsForward = false;
	config = itemTable("", {
		mhq: right(2, "idle2", { spineName: "ren13", effID: 1001 }),
		wazi: right(undefined, "idle2", { spineName: "ren3", effID: 1002, begins: [hide("jiao_ya")] }),
		tandong: right(3, "idle2", { spineName: "ren9" }),
		shouji: right(4, "idle2", { spineName: "ren12" }),
		naizui: right(undefined, "idle2", { spineName: "ren5", effID: 1002 }),
		maozi: right(6, "idle2", {
			spineName: "ren6",
			from: { figure: "ren1", wears: "maozi" },
			skin: "maozi",
			// His head has dazzled whoever sits beside him.
			begins: [loop("ren7", "idle2")],
		}),
		cezhi: right(5, "idle2", { spineName: "ren8" }),
		yinxiang: right(undefined, "idle2", {
			spineName: "ying_xiang",
			begins: [run(() => GameApp.audioManager.stopMusic())],
		}),
		jinlianzi: right(undefined, "idle2", {
			spineName: "ren4",
			effID: 1002,
			from: { figure: "ren1", wears: "lianzi" },
		}),
		anquanchui: right(7, ["4188_11", "idle2"], { spineName: "ren2" }),
		jiao: right(undefined, "idle2", {
			spineName: "ren14",
			effID: 1002,
			begins: [moveTo("ren14", 0.3, { y: -235, scale: 0.96 })],
		}),
		paopaotang: right(8, "idle2", { spineName: "ren11" }),
	});
	override readonly refusals = {
		"anquanchui>ying_xiang": 15,
		"shouji>ren2": 16,
		"tandong>ren5": 17,
		"maozi>ren4": 18,
		"cezhi>ren9": 19,
		"jinlianzi>ren6": 20,
		">ren1": 21,
	};
	/** Nobody complains of what he has got by now. */
	protected override readonly trueUntil = {
		16: "anquanchui",
		17: "naizui",
		18: "jinlianzi",
		19: "tandong",
		20: "maozi",
	};
	/** Those near the loudspeaker can't believe it. */
	protected override closing = [
		// Nobody of the other half is in the last picture by halves.
		together([lookAt("ren5")], [moveAll(0.4, { ren9: { x: 112 }, ren2: { x: 150 } })]),
		wait(0.4),
		say(9),
		...["ren3", "ren13", "ren14", "ren5", "ren12"].map((who) => loop(who, "wrong")),
	];
}
