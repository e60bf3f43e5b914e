import { Level4203 } from "../../game/subLevelCode4/Level4203";
import {
	ail,
	beHit,
	cheer,
	cry,
	eat,
	faint,
	fly,
	jump,
	type Look,
	lie,
	type Motions,
	nod,
	rage,
	runOff,
	shiver,
	sweat,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import { box, disc, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";

/** The last take, to be seen by everybody. */
const monitor = picture(
	"monitor",
	330,
	400,
	() =>
		box(0, 0, 330, 360, "#33415c", 20) +
		box(16, 16, 298, 310, "#dff1fb", 12) +
		disc(288, 44, 12, "#f0464d") +
		box(90, 360, 150, 22, "#5b6b82", 6),
);

const nest = picture(
	"wasps' nest",
	100,
	110,
	() =>
		[24, 46, 68, 86]
			.map((y, i) => box(18 - (i % 3) * 4, y - 18, 64 + (i % 3) * 8, 26, i % 2 ? "#d98f1f" : "#f0ae3c", 13))
			.join("") + disc(50, 62, 11, "#5a3a1c"),
);

const suit: Look = { clothes: "suit", top: "red" };
const shows: Motions = {
	idle4203_3: runOff({ length: 1.6, thing: nest, face: "shocked" }),
	idle4203_4: beHit({ thing: icon("brick", 80) }),
	idle4203_5: cry({ thing: icon("razor", 80) }),
	idle4203_6: ail,
	idle4203_7: eat({ thing: icon("watermelon", 100) }),
	idle4203_8: lie({ face: "asleep" }),
	idle4203_9: fly({ thing: icon("cloud", 110) }),
	idle4203_10: shiver({ thing: icon("socks", 90), face: "sick" }),
	idle4203_11: jump({ look: { hat: icon("bird", 110) } }),
	idle4203_12: faint({ thing: icon("scroll", 90) }),
};

export default level(Level4203, () => ({
	row: {
		configId: 4203,
		levelName: "替身演员",
		title: "导演总说“再来一条”！\n给替身换道具",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4203, {
		place: studio(),
		things: () => [
			person(
				"nv",
				"woman-artist",
				{ clothes: "tunic", top: "black", holds: icon("megaphone", 100) },
				{ idle: nod, "4203_2": rage },
			)
				.at(-215, -250)
				.scaled(0.95),
			thing("chouqi", icon("dashing-away", 110)).at(-60, -190).hidden(),
			person("nan1", "man", suit, { ...shows, idle: sweat }, { tutou: { head: "man-bald" } })
				.at(120, -250)
				.scaled(1.1),
			group(
				"nan2",
				thing("", monitor),
				person("hui_fang", "man", suit, { ...shows, idle: cheer })
					.at(0, -120)
					.scaled(0.62),
			)
				.at(165, 60)
				.hidden(),
		],
		tray: {},
		speaker: "nan1",
		items: {
			mafengwo: { look: nest, hint: "这场戏叫《和蜜蜂做朋友》", says: "马蜂窝是真的？！它们也想要签名！" },
			zhuantou: { look: "brick", hint: "盖房子的那块", says: "砖头是泡沫做的吧？……不是吧？！" },
			jiaming: { look: "razor", hint: "下一场演和尚", says: "演和尚？早说呀！我刚烫的头……没了。" },
			fa: { look: "running-shoe", hint: "导演脱下来的那只", says: "导演的鞋……这一下，我晕得特别真。" },
			gua: { look: "watermelon", hint: "又大又圆，从天而降", says: "西瓜从天上掉下来！疼……但是甜。" },
			chuang: { look: "bed", hint: "终于有场能躺的戏", says: "这场只要躺着？导演我爱您……呼。" },
			yun: { look: "cloud", hint: "这场要飞起来", says: "吊在云上，风好大！我的台词飞走啦！" },
			wa: {
				look: "socks",
				at: [316, -222],
				hint: "床底下找出来的",
				says: "叼着它说“我爱你”？！我……呕……爱你。",
			},
			niao: { look: "bird", hint: "它一直在找窝", says: "鸟大哥，那是我的头，不出租！" },
			zhituan: { look: "scroll", hint: "导演又改剧本了", says: "新剧本？第一页写着：以上全部重来。" },
		},
		voices: { nv: "woman", nan1: "man" },
		lines: {
			1: ["nv", "替身就位！这场戏很简单！"],
			2: ["nan1", "昨天您也说简单，然后我进了鳄鱼池。"],
			3: ["nv", "卡！再来一条！"],
			21: ["nv", "卡！眼睛眨早了！再来一条！"],
			22: ["nv", "卡！疼得不够真！再来一条！"],
			23: ["nv", "卡！我刚才在吃盒饭。再来一条！"],
			4: ["nan1", "还来？！"],
			16: ["nv", "完美！收工！……哎，谁忘了开机？"],
			17: effect("bee", "4203_bees"),
			18: effect("hit", "4203_bonk"),
			19: effect("whoosh", "4203_fly"),
		},
	}),
}));
