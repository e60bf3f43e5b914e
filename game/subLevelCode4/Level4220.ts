import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hide,
	loop,
	once,
	say,
	show,
	showOnly,
	unseen,
	wait,
	write,
} from "../scripts/frames/shared/cues";

/** The next stop: other people sit there, and again there is no seat. */
const nextStand = (stop: number, name: string): Cues => [
	unseen(showOnly(`che_xiang/${stop}`), write("zhan_ming/name", name)),
	hear(13),
	once("nv", "4220_11"),
	loop("nv", "idle"),
	say(15),
];

/** A woman rides six stops and wants nothing but a seat. */
export class Level4220 extends ItemTableFrame {
	protected total = 6;
	protected introWaits = false;
	config = itemTable("nv", {
		beizi: right(2, "4220_2_1", { after: nextStand(2, "婆婆桥") }),
		xiangzi: right(3, "4220_3_1", { appears: 1, after: nextStand(3, "足球场") }),
		guaizhang: losing(4, "4220_4_1", {
			appears: 1,
			until: ["xiangzi"],
			after: [hide("che_xiang/2"), say(5)],
		}),
		xie: right(6, "4220_5_2", { appears: 2, after: nextStand(4, "水上乐园") }),
		yongyi: right(7, "4220_6_2", { appears: 3, after: nextStand(5, "加班大厦") }),
		deng: right(8, "4220_7_1", {
			appears: 4,
			before: [show("maskbg"), hide("che_xiang/5")],
			after: [wait(0.6), hide("maskbg", "zuo_wei"), write("zhan_ming/name", "终点站"), say(9)],
		}),
		dishang: right(11, "idle3", { appears: 5 }),
		nvren: losing(10, "4220_9", { appears: 5, after: [hear(14)] }),
	});
	protected closing = [say(12), once("nv", "4220_8_2"), wait(1)];
	protected revive = [];
}
