import type { Node } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { nameOf } from "../scripts/frames/give/OfferFrame";
import { front, hide, loop, moveAll, moveTo, once, run, say } from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** A grandmother looks for somebody to dance with. The cat grows with its coin: it had better not meet the old man then. */
export class Level2005 extends MapStepFrame {
	protected override readonly noticesEarly = false;
	protected override keeps = true;
	protected override total = 0;
	override readonly refusals = { "coin>nai_nai": 3, "ye_ye>nai_nai": 20, ye_ye: 22, "cat>ye_ye": 21 };
	protected override readonly lacks = { ye_ye: [["ye_ye>shui_chi", 6]] } as const;
	config = itemTable("", {
		mao_tan: right(undefined, "idle2"),
		"mao_tan>nai_nai": right(4, undefined, { needs: ["mao_tan"], notYet: 2, skin: "wei_jin" }),
		lao_liu: right(5, "idle2", { skin: "xi_zhuang" }),
		yin_xiang: right(10, "idle2"),
		kid: { ...right(11, "idle2"), answerId: 0 },
		"kid 2": right(12, undefined, { before: [once("kid", "runs"), hide("kid")] }),
		shui_chi: right(undefined, "idle2"),
		"ye_ye>shui_chi": right(14, "idle2", {
			spineName: "ye_ye",
			needs: ["mao_tan>nai_nai", "shui_chi"],
			notYet: [28, 13],
			// Nobody pulls him out of the bath.
			waits: 2.1,
			begins: [
				moveTo("ye_ye", 0.3, { x: -310, y: 70, scale: 0.45 }),
				front("shui_chi"),
				once("ye_ye", "washes"),
				// What can be taken stays before them all.
				front("yin_xiang", "ye_ye", "nai_nai", "lao_liu", "kid", "mao_tan", "cat", "Touch", "tokens"),
				moveTo("ye_ye", 0.3, { x: -14, y: -96, scale: 0.64 }),
			],
			skin: "gan_jing",
		}),
		mei_gui: right(15, "idle2", {
			spineName: "nai_nai",
			needs: ["mao_tan>nai_nai"],
			notYet: 17,
			appears: ["kid 2"],
			skin: "mei_gui",
			before: [run(() => GameApp.audioManager.playMusic("bgm_festive")), loop("lao_liu", "idle4")],
		}),
		cat: right(7, "idle2"),
		"cat>ye_ye": losing(8, "idle3", {
			warns: 27,
			needs: ["cat"],
			after: [
				front("nai_nai", "lao_liu", "kid", "cat"),
				moveTo("ye_ye", 0.3, { x: 24, y: -60 }),
				loop("ye_ye", "idle4"),
				loop("nai_nai", "idle2"),
				say(9),
			],
		}),
		"lao_liu 2": right(16, "idle3", {
			needs: ["mao_tan>nai_nai", "yin_xiang", "mei_gui", "ye_ye>shui_chi", "cat"],
			notYet: [23, 24, 25, 26, 18],
			begins: [front("nai_nai", "lao_liu", "yin_xiang", "cat"), moveTo("lao_liu", 0.5, { x: 168 })],
		}),
	});

	/** Before his bath he can think of nothing else. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const isMuddy = nameOf(target) === "ye_ye" && key !== "cat" && !this.given.has("ye_ye>shui_chi");
		return isMuddy && !this.vainMoves.isStuck ? { reason: "wrong", lines: [29] } : super.whyNot(key, target);
	}

	protected override closing = [
		moveAll(0.4, {
			nai_nai: { x: -172, y: -420, scale: 1.36 },
			lao_liu: { x: 186, y: -420, scale: 1.36 },
			ye_ye: { x: 234, y: -40, scale: 0.72 },
			yin_xiang: { x: 318 },
		}),
		loop("nai_nai", "pair"),
		loop("lao_liu", "pair"),
		say(19),
	];
}
