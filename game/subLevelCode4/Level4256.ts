import { itemTable, losing, remark, right } from "../scripts/frames/give/itemTable";
import { WatchedTableFrame } from "../scripts/frames/give/WatchedTableFrame";
import { hide, moveAll, moveBy, say, show, together } from "../scripts/frames/shared/cues";

const FAR = 0.62;

/** A boy shut in with his homework builds a glider out of ten things, whenever his mother doesn't look in. */
export class Level4256 extends WatchedTableFrame {
	protected caught = 3;
	readonly slots = "fei_ji";
	config = itemTable("nan", {
		chair: this.secret(right(4, "4256_2")),
		flute: this.secret(right(5, "4256_3")),
		ribbon: this.secret(right(6, "4256_4")),
		shengzi: this.secret(right(7, "4256_5")),
		pingzi: this.secret(right(8, "4256_6")),
		kite: this.secret(right(9, "4256_7")),
		toufa: this.secret(right(10, "4256_8")),
		wheel: this.secret(right(11, "4256_9")),
		sunglasses: this.secret(right(12, "4256_10")),
		siwa: this.secret(right(13, "4256_11", { from: { figure: "nan", wears: "siwa" } })),
		luo_xuan: remark(18),
		bag: remark(19),
		alarmClock: losing(14, "4256_12", { warns: 20, after: this.seen }),
	});
	protected readonly asksFor = { siwa: 17 };
	protected intro = [say(1, 2)];
	protected closing = [
		hide("nan", "zuo_ye", "gan"),
		show("tian", "pilot"),
		// Far above the town it is smaller.
		moveAll(0.01, {
			jia_zi: { x: -120, y: 328, scale: FAR },
			fei_ji: { x: -120, y: 120, scale: FAR },
			luo_xuan: { x: -120, y: 350, scale: FAR },
		}),
		together(...["pilot", "jia_zi", "fei_ji", "luo_xuan"].map((name) => [moveBy(name, 1.5, { y: 25 })])),
		say(15, 16),
	];
	protected revive = [];
}
