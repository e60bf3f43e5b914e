import { Level4201 } from "../../game/subLevelCode4/Level4201";
import {
	adore,
	cheer,
	dance,
	eat,
	headphones,
	lie,
	point,
	rage,
	shake,
	shiver,
	shock,
	sweat,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { gym } from "../kit/places";
import { scarf } from "../kit/scarf";
import { at, box, disc, line, markup, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { area } from "../scene/thing";

const HEADPHONES = headphones();
/** Two black balloons on a stick. */
const weights = picture(
	"barbell of balloons",
	230,
	70,
	() => line("M20 35H210", "#a9adb8", 8) + disc(26, 35, 24, "#3a3340") + disc(204, 35, 24, "#3a3340"),
);
const treadmill = (shoes: boolean) =>
	picture(`treadmill ${shoes}`, 250, 260, () =>
		[
			line("M214 230L190 60", "#8b8fa0", 14),
			box(140, 40, 90, 46, "#33415c", 10),
			box(156, 52, 58, 20, "#7fd8be", 4),
			box(6, 214, 238, 34, "#5b6b82", 12),
			box(16, 206, 200, 14, "#33415c", 7),
			shoes
				? at(40, 134, markup(icon("running-shoe", 84))) + at(104, 146, markup(icon("running-shoe", 74)))
				: "",
		].join(""),
	);
const sixPack = picture("six plasters", 110, 130, () =>
	times(6, (i) => at((i % 2) * 50, 10 + Math.floor(i / 2) * 38, markup(icon("adhesive-bandage", 50)))),
);

export default level(Level4201, () => ({
	row: {
		configId: 4201,
		levelName: "健身三分钟",
		title: "健身三分钟，拍照两小时！\n帮她不练也像练过",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4201, {
		place: gym(),
		things: (acts) => [
			moving("pao_bu_ji", treadmill(false), { "4201_6": shake({ shows: treadmill(true), length: 0.5 }) }).at(
				0,
				-180,
			),
			person(
				"nan",
				"man-bald",
				{ clothes: "sporty", top: "red", build: "tall", holds: icon("mobile-phone", 70) },
				{ ...acts("nan"), idle: point(), "4201_14": rage() },
			)
				.at(145, -250)
				.scaled(1.05),
			person(
				"nv",
				"woman",
				{ clothes: "sporty", top: "pink", bottom: "black", shoes: "white" },
				{ ...acts("nv"), idle: wave() },
				{
					erji: { hat: HEADPHONES },
					xie: { shoes: "orange" },
					dai: { wears: scarf() },
					fu_ji: { wears: sixPack },
				},
			)
				.at(-210, -250)
				.scaled(1.05),
			area("nvhsheng", -210, -70, 150, 130),
		],
		tray: { columns: 5 },
		speaker: "nv",
		items: {
			gangling: {
				look: weights,
				plays: cheer({ thing: weights }),
				hint: "看着重，其实轻的东西",
				says: "二百斤！……别吹，是气球。",
			},
			nvhsheng: { by: "down", hint: "往下蹲！就一下，手指往下划", says: "深蹲一个！拍到了吗？" },
			jinmoqiang: { look: "water-pistol", plays: shock, says: "喷点水当汗……哎呀，喷到手机了！" },
			erji: {
				at: [-210, 120],
				look: "headphone",
				plays: dance({ look: { hat: HEADPHONES } }),
				hint: "教练老喊“再来一组”？别让他听见自己",
				says: "教练，你听听这个！",
			},
			yundongxie: {
				look: "running-shoe",
				at: [-210, -238],
				onto: "pao_bu_ji",
				hint: "她不想跑，鞋想跑",
				says: "鞋先替我跑五公里。",
			},
			nvshengbao: {
				look: "handbag",
				plays: sweat,
				hint: "每天背的东西，就很重",
				says: "负重训练！包里全是口红。",
			},
			hanbao: { look: "hamburger", plays: eat, says: "我就闻一下……啊呜！" },
			tanlidai: { look: "scarf", plays: shiver(), hint: "想要腰？勒出来", says: "围巾一勒，我有腰了！" },
			jiaodai: {
				look: "adhesive-bandage",
				plays: adore(),
				hint: "腹肌一共六块，可以贴",
				says: "贴六条！六块腹肌！",
			},
			lajidai: {
				look: "wastebasket",
				plays: sweat({ look: { clothes: "tunic", top: "black" } }),
				hint: "套上不透气的，不动也出汗",
				says: "套上垃圾袋，站着就出汗！",
			},
			yujiaqiu: {
				look: "blue-circle",
				plays: lie(),
				hint: "有一种运动，可以躺着做",
				says: "躺在球上，也叫练核心！",
			},
			xiangshui: {
				look: "lotion-bottle",
				plays: cheer,
				hint: "健美冠军都亮晶晶的",
				says: "抹上油，没有肌肉也反光！",
			},
		},
		voices: { nv: "woman", nan: "man" },
		lines: {
			1: ["nv", "教练，先别练！先拍十张健身照！"],
			4: ["nan", "没对上焦，再蹲三十个。"],
			7: ["nan", "动次打次！……你说什么？拍？好好好！"],
			10: ["nv", "八十支，够开店了。"],
			13: ["nv", "快……拍……我……不能……呼吸……"],
			15: ["nan", "第七块贴歪了。"],
			19: ["nan", "照片全删！两千个深蹲，现在开始！"],
			20: ["nv", "发！“自律给我自由”……谁的外卖？我的！"],
			1002: effect("whistle", "4201_whistle"),
			1003: effect("spray", "4201_oil"),
			1004: effect("hit", "4201_weights"),
		},
	}),
}));
