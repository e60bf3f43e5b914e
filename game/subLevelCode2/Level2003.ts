import { audio } from "../../engine";
import { does, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { TokenTrayFrame } from "../scripts/frames/give/TokenTrayFrame";
import { type Cues, hide, loop, now, once, run, say, show, sound, wait } from "../scripts/frames/shared/cues";

/** Twelve coins get a family through the winter; one for the robber, or for the hole while the mouse is out, is wasted. */
export class Level2003 extends TokenTrayFrame {
	protected intro = [sound("knock")];
	config = itemTable("", {
		men: does(loop("men", "idle2"), show("jie_fei"), say(1)),
		jie_fei: losing(2, "idle2"),
		"shao_nv>jie_fei": right(3, "idle3", {
			before: [loop("shao_nv", "idle3"), loop("nai_nai", "idle3"), wait(0.7)],
			after: [
				once("jie_fei", "goes"),
				hide("jie_fei"),
				now(() => ["shao_nv", "nai_nai"].map((who) => loop(who, this.given.has(who) ? "idle2" : "idle"))),
				say(19),
			],
		}),
		qiang: right(4, "idle2"),
		zhuo_zi: right(6, "idle2"),
		huo_dui: right(5, "idle2"),
		nai_nai: right(9, "idle2", { skin: "mian_ao" }),
		chuang: right(10, "idle2"),
		chuang_hu: right(12, "idle2"),
		deng: right(11, "idle2"),
		sao_ba: right(16, "idle2"),
		shui_pen: right(7, "idle2"),
		"shui_pen 2": right(8, "idle3"),
		shao_nv: right(15, "idle2", { skin: "mian_ao" }),
		"lao_shu>dong": does(say(13)),
		dong: right(14, "idle2", { safeAfter: ["lao_shu>dong"], early: [loop("lao_shu", "idle2"), say(17)] }),
	});
	protected closing = [loop("nai_nai", "idle2"), say(18), wait(1)];

	/** The music gets quieter with the coins. */
	protected between(): Cues {
		return [run(() => this.playAt(1 - this.count / 14))];
	}

	onDisable(): void {
		this.playAt(1);
		super.onDisable();
	}

	private playAt(volume: number): void {
		audio.musicVolume = volume;
	}
}
