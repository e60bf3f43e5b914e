import { Level4125 } from "../../game/subLevelCode4/Level4125";
import { adore, change, cheer, type HeadName, type Look, shake, still, walk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { hauntedRoom } from "../kit/places";
import { disc, hang, line, picture, shape, stand } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, curtain, door, gravestone, painting, wallClock, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { area, type Thing, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

const veil = picture(
	"veil",
	190,
	150,
	() =>
		shape("M30 140Q10 20 95 12Q180 20 160 140Q128 116 95 140Q62 116 30 140z", "#ffffff") +
		line("M44 50Q95 10 146 50", "#ffb3c7", 12) +
		disc(95, 22, 13, "#ff7aa5"),
);
const blooming = picture(
	"blooming stone",
	170,
	270,
	() => stand(gravestone({ width: 160, height: 200 }), 85, 270) + hang(icon("sunflower", 110), 85, 56),
);

const loves = { loves: adore(), delighted: cheer() };
/** The two halls of the castle, each with a door in its middle. */
const HALLS = [-375, 375];
/** Guests wait behind the door, far away and small. */
const waiting = (guest: Thing, hall: number) =>
	draggable(guest.at(HALLS[hall], -125).scaled(0.4).hidden(), guest.name);
const guest = (name: string, head: HeadName, look: Look, hall: number) =>
	waiting(person(name, head, look, { walk: walk(), ...loves }), hall);
const beast = (name: string, what: IconName, hall: number, skins = {}) =>
	waiting(animal(name, what, { size: 300, legs: "#3a3340" }, { walk: walk(), ...loves }, skins), hall);
const beside = (host: string, x: number) => area(`beside ${host}`, x, -265, 20, 20);

export default level(Level4125, () => ({
	row: {
		configId: 4125,
		levelName: "古堡相亲夜",
		title: "八位客人来相亲！\n先补上主人缺的，再送人",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4125, {
		place: hauntedRoom({ width: 1650, only: [] }),
		opensAt: [-375, 0],
		things: () => [
			...HALLS.map((x) =>
				thing("door", door({ style: "palace", width: 210, height: 330, color: "#6d4a5e" })).at(x, 30),
			),
			...["zombie", "student", "frog", "pilot"].map((name) => area(`door of ${name}`, HALLS[0], 0, 20, 20)),
			...["granny", "librarian", "cat", "vampire"].map((name) =>
				area(`door of ${name}`, HALLS[1], 0, 20, 20),
			),
			thing("", painting({ motif: "free", width: 150, height: 180, ground: "#b7a6d0" }))
				.holding(thing("", icon("ghost", 120)))
				.at(-640, 330),
			thing("", board({ width: 130 })).at(-240, 296),
			thing("", windowFrame({ time: "night", width: 170, height: 220 })).at(-90, 320),
			thing("", windowFrame({ time: "night", width: 170, height: 220 })).at(140, 320),
			moving("chuanglian", curtain({ width: 190, height: 520, color: "#a83a5a" })).at(665, -150),
			person(
				"xin_niang",
				"woman",
				{ clothes: "gown", top: "white", bottom: "white", skin: "grey", face: "sad" },
				loves,
				{ ready: { hat: veil, face: "shy" } },
			)
				.at(-665, -180)
				.scaled(0.62),
			animal("zhu", "pig-face", { size: 190, legs: "#c4577a" }, loves, {
				ready: { wears: icon("open-book", 100) },
			}).at(-535, -180),
			person(
				"gong_zhu",
				"princess",
				{ clothes: "gown", top: "purple", bottom: "pink", face: "scared" },
				loves,
				{ ready: { holds: icon("candle", 120), face: "happy" } },
			)
				.at(-225, -180)
				.scaled(0.62),
			person("nv_wu", "woman-mage", { clothes: "robe", top: "black", hair: "grey", face: "cross" }, loves, {
				ready: { holds: icon("balloon", 150), face: "happy" },
			})
				.at(-75, -180)
				.scaled(0.62),
			animal("wei_lian", "ghost", { size: 190 }, loves).at(85, -160),
			moving("mu_bei", gravestone({ width: 160, height: 200 }), {
				turns: change({ shows: blooming }),
				blooms: still({ shows: blooming }),
				loves: shake({ shows: blooming }),
			}).at(240, -190),
			animal("lao_shu", "mouse-face", { size: 150, legs: "#6d6088" }, loves, {
				ready: { wears: icon("butterfly", 70) },
			}).at(520, -180),
			moving("zhong", wallClock({ size: 150, hour: 12 }), { idle2: shake() }).at(400, 250),
			beside("xin_niang", -620),
			beside("zhu", -480),
			beside("gong_zhu", -270),
			beside("nv_wu", -120),
			beside("wei_lian", 140),
			beside("mu_bei", 290),
			beside("lao_shu", 470),
			area("beside chuanglian", 665, 190, 20, 20),
			guest("student", "man-student", { clothes: "shirt", top: "sky" }, 0),
			beast("zombie", "man-zombie", 0),
			beast("frog", "frog", 0),
			guest("pilot", "man-pilot", { clothes: "uniform", top: "navy" }, 0),
			guest("granny", "old-woman", { clothes: "apron", top: "orange" }, 1),
			guest("librarian", "woman-curly-hair", { clothes: "frock", top: "teal", holds: icon("books", 100) }, 1),
			beast("cat", "cat-face", 1),
			beast("vampire", "man-vampire-light", 1, { bat: { what: "bat", legs: undefined } }),
		],
		items: {
			zombie: { onto: "xin_niang", hint: "新娘头上还少一样，不肯见新郎", says: "一百年了，你还是这么……绿。" },
			student: { onto: "zhu", hint: "有人只爱文化人，猪有点急", says: "终于有人夸我有内涵，不是有肉！" },
			frog: { onto: "gong_zhu", hint: "公主怕黑，先弄亮一点", says: "绿是绿了点……眼睛真大！" },
			pilot: { onto: "nv_wu", hint: "扫帚断了，女巫还能靠什么飘？", says: "机长，今晚我带你飞！" },
			granny: { onto: "wei_lian", hint: "奶奶是来找小幽灵的", says: "奶奶！我就来看看，没相亲！" },
			librarian: { onto: "mu_bei", hint: "浇浇水，石头也会开花", says: "……（他说，他愿意）" },
			cat: { onto: "lao_shu", hint: "老鼠缺个蝴蝶结", says: "你看我的眼神……是喜欢，还是饿了？" },
			vampire: { onto: "chuanglian", hint: "敲一下钟，他会变；再挂到窗帘上", says: "还是窗帘最懂我。晚安！" },
			sha_lian: { look: veil, at: [-130, -430], says: "戴上头纱，看不出我三百岁了吧？" },
			shu: { look: "closed-book", at: [-600, -430], says: "让我看看……《红烧肉大全》？！" },
			deng: { look: icon("candle", 110), at: [-240, 360], says: "亮了！原来是你在呱呱叫？" },
			qi_qiu: { look: icon("balloon", 130), at: [-560, 330], says: "气球比扫帚稳，还不掉毛！" },
			shui_hu: { look: icon("teapot", 110), at: [150, -430], says: "咕嘟咕嘟……（开花了）" },
			hu_die: { look: icon("butterfly", 110), at: [610, 380], says: "蝴蝶结！还会自己扇风！" },
			zhong: { by: "tap" },
		},
		voices: {
			xin_niang: "ghost",
			zhu: "boy",
			gong_zhu: "girl",
			nv_wu: "oldWoman",
			wei_lian: "ghost",
			mu_bei: "ghost",
			lao_shu: "girl",
			zombie: "monster",
			student: "man",
			frog: "animal",
			pilot: "man",
			librarian: "woman",
			cat: "man",
			vampire: "man",
		},
		lines: {
			1: ["zombie", "我的新娘呢？我只迟到了一百年。"],
			2: ["student", "我不看长相，只找有文化的！"],
			3: ["frog", "呱！我是王子！真的！有证的！"],
			4: ["pilot", "我什么都不怕，就怕堵车。会飞的有吗？"],
			5: ["librarian", "我想找个话少的，越少越好。"],
			6: ["cat", "我想找个好吃的……不，好看的！"],
			7: ["vampire", "天快亮了！哪儿有黑的地方？"],
			8: ["vampire", "十二点！下班，现原形！"],
			23: effect("bell", "4125_clock"),
			30: ["xin_niang", "没戴头纱，我不见人！"],
			31: ["zhu", "他要有文化的……我只会哼哼。"],
			32: ["gong_zhu", "太黑了！谁在呱呱叫？"],
			33: ["nv_wu", "我扫帚断了，飞不起来！"],
			34: ["mu_bei", "……（渴得说不出话）"],
			35: ["lao_shu", "等等！我连个蝴蝶结都没有！"],
			36: ["vampire", "我这么重，窗帘会断的！几点了？"],
		},
	}),
}));
