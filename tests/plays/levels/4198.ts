import type { Play } from "../../support/play";
import { give } from "../giving";

export const won = (play: Play) =>
	give(
		play,
		...[
			"zhizhuwang",
			"qiang",
			"diban",
			"chuanghu",
			"zzch",
			"deng",
			"laoshu",
			"kuangquanshui",
			"nvhai",
			"diannao",
		],
		"nvhaiOver",
	);

export const lost = (play: Play) => give(play, "qiang", "yigui");
