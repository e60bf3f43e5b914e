import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	type ItemTableEntry,
	itemTable,
	landingOf,
	remark,
	right,
	tool,
} from "../scripts/frames/give/itemTable";
import {
	type Cue,
	hide,
	loop,
	moveTo,
	say,
	sound,
	together,
	turn,
	wear,
} from "../scripts/frames/shared/cues";
import { gather } from "../scripts/frames/shared/gather";

/** A man of the ice age has been found in a block of ice, and is thawed with great care. */
export class Level4266 extends ItemTableFrame {
	protected progress = "bing";
	config = itemTable("nv", {
		hotDrink: right(11, "4266_2"),
		salt: right(12, "4266_3"),
		fire: right(13, "4266_4"),
		candle: right(14, "4266_5"),
		hammer: right(15, "4266_6"),
		rooster: right(16, "4266_7", { needs: 4, notYet: 22 }),
		nv2: right(17, "4266_8"),
		microwave: right(18, "4266_9", { appears: ["jiandao>bao_guo"] }),
		maopi: right(19, "4266_10", {
			appears: ["jiandao>meng_ma"],
			needs: 6,
			notYet: 23,
			before: [wear("nan", "coat")],
		}),
		teapot: right(20, "4266_11"),
		"jiandao>bao_guo": this.cuts(hide("bao_guo")),
		bao_guo: remark(29),
		"jiandao>meng_ma": { ...this.cuts(turn("meng_ma")), speakId: 21 },
	});
	readonly refusals = { "jiandao>nan": 24, "jiandao>nv": 25, "jiandao>teng_tiao": 26 };
	protected readonly asksFor = { microwave: 28 };
	protected follows = [this.remindsOf(6, "jiandao>meng_ma", 27)];
	protected intro = [say(1, 2)];
	protected closing = [
		hide(...["salt", "candle", "microwave", "nv2"].map(landingOf)),
		together([gather(0, "nv", "nan")], [moveTo(landingOf("fire"), 0.8, { x: 0, y: -270 })]),
		loop("nan", "4266_12"),
		say(3),
		loop("nv", "4266_12"),
		say(4),
	];

	private cuts(opened: Cue): ItemTableEntry {
		return tool(sound("cut"), opened);
	}
}
